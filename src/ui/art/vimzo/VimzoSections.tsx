import css from '../ArtPage.module.css';
import { vimzoCostumes } from './costumes';
import { poses, type VimzoPose } from './poses';
import { Vimzo } from './Vimzo';

const poseNames = Object.keys(poses) as VimzoPose[];

export function PoseSection() {
  return (
    <div class={css.shelf}>
      {poseNames.map(pose => (
        <figure key={pose} class={css.piece}>
          <Vimzo pose={pose} size={200} />
          <Vimzo pose={pose} size={64} calm />
          <Vimzo pose={pose} size={32} calm />
          <figcaption>{pose}</figcaption>
        </figure>
      ))}
    </div>
  );
}

export function CostumeSection() {
  return (
    <div class={css.shelf}>
      {vimzoCostumes.map((costume, i) => (
        <figure key={costume} class={css.piece}>
          <Vimzo pose={poseNames[i % poseNames.length]} costume={costume} size={200} />
          <Vimzo costume={costume} size={64} calm />
          <Vimzo costume={costume} size={32} calm />
          <figcaption>{costume}</figcaption>
        </figure>
      ))}
    </div>
  );
}
