import { Fragment } from 'preact';
import { useRef, useState } from 'preact/hooks';
import { useZone } from '../../ui/zone';
import { islandArt } from '../art/island';
import { sceneHeight } from '../art/Scene';
import { scenePicture } from '../art/scenePicture';
import { isLively } from '../art/Thing';
import { vimzoBeside } from '../model/vimzos';
import { BundleStop } from './BundleStop';
import { LivelyThing } from './LivelyThing';
import css from './Path.module.css';
import type { PathTips } from './PathTips';
import { usePathWindow } from './PathWindow';
import { Prize } from './Prize';
import type { PathBox, PathStop, Stretch } from './stretches';

interface Props {
  stretch: Stretch;
  box: PathBox;
  here: PathStop | undefined;
  tips: PathTips;
}

/** From the middle of a window to where its land goes below what stands on it, in units. */
const sight = 0.8 * sceneHeight;

/** A piece of land with its stops. Far from the window it only keeps its height. */
export function LandBox(props: Props) {
  const box = useRef<HTMLDivElement>(null);
  const view = usePathWindow();
  // What is seen first comes with the page itself, and nothing else does.
  const [isNear, setNear] = useState(() => {
    const middle = (props.here?.height ?? 0) - props.box.height;
    return middle > -sight && middle < sceneHeight + sight;
  });
  const wanted = useRef(isNear);
  useZone(view.zones.near, box, ({ isIntersecting, boundingClientRect: { top, bottom } }) => {
    // Where the focus is, the land stays.
    const isWanted = isIntersecting || box.current!.contains(document.activeElement);
    // Most of a long path is far and stays so: nothing may have to wait for it.
    if (isWanted === wanted.current) return;
    wanted.current = isWanted;
    const change = () => setNear(wanted.current);
    if (bottom > 0 && top < innerHeight) change();
    else view.changeInTurn(change);
  });
  return (
    <div ref={box} class={css.box}>
      {isNear && <Land {...props} />}
    </div>
  );
}

function Land({ stretch, box, here, tips }: Props) {
  const art = islandArt(box.island)?.scenes[box.scene];
  const [x, y] = art?.prize ?? [];
  return (
    <>
      <img
        src={scenePicture(stretch.land, box.island, box.scene)}
        alt=""
        class={css.land}
        style={box.isMirrored ? { scale: '-1 1' } : undefined}
      />
      {art?.things
        .filter(([, , , , look]) => isLively(look))
        .map((thing, i) => (
          <LivelyThing key={i} thing={thing} isMirrored={box.isMirrored} />
        ))}
      {box.stops.toReversed().map(stop => (
        <Fragment key={stop.bundle.id}>
          <BundleStop stop={stop} isHere={stop === here} foot={box.height} tips={tips} />
          {x !== undefined && vimzoBeside(stop.bundle) && (
            <Prize
              bundle={stop.bundle}
              place={{ x, height: box.height + 70 - y! }}
              foot={box.height}
              tips={tips}
            />
          )}
        </Fragment>
      ))}
    </>
  );
}
