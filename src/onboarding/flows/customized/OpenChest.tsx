import { Chest } from '../../../ui/art/motion/Chest';
import css from './OpenChest.module.css';

export const OpenChest = () => (
  <div class={css.place}>
    <Chest size={170} />
  </div>
);
