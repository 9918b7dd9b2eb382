import { useId, useRef } from 'preact/hooks';
import { vimzoTypes } from '../../roadmap/model/bundle';
import { completeIsland, jumpToBundle, playInCurrentBundle } from '../../roadmap/model/jump';
import { roadmap } from '../../roadmap/model/roadmap';
import { presentVimzo } from '../../roadmap/vimzos/presentVimzo';
import { Button } from '../../ui/Button';
import css from './RoadmapActions.module.css';

/** Along the path without playing it. */
export function RoadmapActions() {
  const { currentIndex, hasIslands } = roadmap;
  return (
    <section class={css.actions}>
      <NumberAction
        title="Set Current Bundle Index"
        max={1183}
        hint={String(currentIndex.value)}
        run={jumpToBundle}
      />
      <NumberAction
        title="Set Completed Games in Current Bundle"
        max={2}
        hint="Number of completed games"
        run={playInCurrentBundle}
      />
      <NumberAction
        title="Open Segment Selection (Completed)"
        max={8}
        hint="Completed segment index"
        run={completeIsland}
      />
      <NumberAction
        title="Enter Vimzo Index"
        max={44}
        hint="0"
        run={index => presentVimzo({ type: vimzoTypes[index]!, onIslands: hasIslands.peek() }, true)}
      />
    </section>
  );
}

interface Props {
  title: string;
  hint: string;
  max: number;
  run: (number: number) => unknown;
}

function NumberAction({ title, hint, max, run }: Props) {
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
