import { useId, useRef } from 'preact/hooks';
import { Button } from '../../ui/Button';
import css from './NumberAction.module.css';

interface Props {
  title: string;
  hint: string;
  max: number;
  run: (number: number) => unknown;
}

export function NumberAction({ title, hint, max, run }: Props) {
  const id = useId();
  const field = useRef<HTMLInputElement>(null);
  const apply = () => {
    if (!field.current!.reportValidity()) return;
    run(field.current!.valueAsNumber);
    field.current!.value = '';
  };
  return (
    <div class={css.action}>
      <label for={id}>{title}</label>
      <input id={id} ref={field} type="number" required min={0} max={max} placeholder={hint} />
      <Button size="small" onClick={apply}>
        Apply
      </Button>
    </div>
  );
}
