import { Vimzo } from '../ui/art/vimzo/Vimzo';
import css from './OwnPicture.module.css';

export function OwnPicture({ class: extra = '' }: { class?: string }) {
  return (
    <span class={`${css.picture} ${extra}`}>
      <Vimzo size={40} calm />
    </span>
  );
}
