import { islandArt } from '../art/island';
import { scenePicture } from '../art/scenePicture';
import { bundleMascotType } from '../model/rules';
import { BundleStop } from './BundleStop';
import { useNearness } from './nearness';
import css from './Path.module.css';
import type { PathTips } from './PathTips';
import { Prize } from './Prize';
import type { PathBox, Stretch } from './stretches';

interface Props {
  stretch: Stretch;
  box: PathBox;
  /** Built with the page itself and not when it comes into view. */
  isFirst: boolean;
  tips: PathTips;
}

/** A piece of land with its stops. Far from the window it only keeps its height. */
export function LandBox({ isFirst, ...land }: Props) {
  const [ref, isNear] = useNearness<HTMLDivElement>(isFirst);
  return (
    <div ref={ref} class={css.box}>
      {isNear && <Land {...land} />}
    </div>
  );
}

function Land({ stretch, box, tips }: Omit<Props, 'isFirst'>) {
  const art = islandArt(stretch.look)?.scenes[box.scene];
  const prized = box.stops.find(({ bundle }) => bundleMascotType(bundle))?.bundle;
  const [x, y] = art?.prize ?? [];
  return (
    <>
      <img
        src={scenePicture(stretch.look, box.scene)}
        alt=""
        class={css.land}
        style={box.isMirrored ? { scale: '-1 1' } : undefined}
      />
      {box.stops.toReversed().map(stop => (
        <BundleStop key={stop.bundle.id} stop={stop} count={stretch.count} foot={box.height} tips={tips} />
      ))}
      {prized && x !== undefined && (
        <Prize
          bundle={prized}
          onIslands={stretch.isIsland}
          place={{ x, height: box.height + 70 - y! }}
          foot={box.height}
          tips={tips}
        />
      )}
    </>
  );
}
