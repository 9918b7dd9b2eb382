import { Icon } from '../../ui/art/icons/Icon';
import { isStructure } from './changes';
import css from './Parts.module.css';

interface Props {
  of: object;
  onOpen: (name: string) => void;
  /** Missing where nothing can be changed. */
  onSwitch?: (name: string, isOn: boolean) => void;
}

/** What is easier to tap than to type: the switches of a value, and the parts that have parts themselves. */
export function Parts({ of: value, onOpen, onSwitch }: Props) {
  return Object.entries(value).map(([name, part]) => {
    if (typeof part === 'boolean' && onSwitch) {
      return (
        <label key={name} class={css.part}>
          {name}
          <input
            type="checkbox"
            checked={part}
            onChange={event => onSwitch(name, event.currentTarget.checked)}
          />
        </label>
      );
    }
    if (!isStructure(part) || Object.keys(part).length === 0) return null;
    return (
      <button key={name} type="button" class={css.part} onClick={() => onOpen(name)}>
        {name}
        <Icon name="next" class={css.icon} />
      </button>
    );
  });
}
