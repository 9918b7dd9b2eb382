import { Icon } from './art/icons/Icon';
import css from './DoneMark.module.css';

/** A green tick over the corner of the picture it stands in. Its size follows the font's. */
export function DoneMark() {
  return (
    <span class={css.mark}>
      <Icon name="check" />
    </span>
  );
}
