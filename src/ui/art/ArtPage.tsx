import type { ComponentType } from 'preact';
import css from './ArtPage.module.css';
import { GameIconSection, GameSceneSection, InterfaceIconSection } from './games/GameArtSections';
import { MotionSection } from './motion/MotionSection';
import { CostumeSection, PoseSection } from './vimzo/VimzoSections';

const sections: [title: string, Section: ComponentType][] = [
  ['Vimzo: poses', PoseSection],
  ['Vimzo: costumes', CostumeSection],
  ['Moving pieces', MotionSection],
  ['Interface icons', InterfaceIconSection],
  ['Games', GameIconSection],
  ['Scenes', GameSceneSection],
];

/** For testers: all drawings side by side, in the sizes in which they are used. */
export default function ArtPage() {
  return (
    <main class={css.page}>
      {sections.map(([title, Section]) => (
        <section key={title}>
          <h2>{title}</h2>
          <Section />
        </section>
      ))}
    </main>
  );
}
