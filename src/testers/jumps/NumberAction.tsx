import { useRef } from 'preact/hooks';
import { Button } from '../../ui/Button';
import css from '../fields.module.css';

interface Props {
  title: string;
  hint: string;
  max: number;
  run: (number: number) => unknown;
}

export function NumberAction({ title, hint, max, run }: Props) {
  const field = useRef<HTMLInputElement>(null);
  const apply = () => {
    if (!field.current!.reportValidity()) return;
    run(field.current!.valueAsNumber);
    field.current!.value = '';
  };
  return (
    <div class={css.action}>
      <label class={css.field}>
        {title}
        <input ref={field} type="number" required min={0} max={max} placeholder={hint} />
      </label>
      <Button size="small" class={css.apply} onClick={apply}>
        Apply
      </Button>
    </div>
  );
}
