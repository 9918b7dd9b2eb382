import css from './ParticleLayer.module.css';
import type { Particles } from './particles';

/** Lies over its parent and takes no touches. The parent needs a position. */
export function ParticleLayer({ particles }: { particles: Particles }) {
  return <canvas ref={particles.attach} class={css.layer} />;
}
