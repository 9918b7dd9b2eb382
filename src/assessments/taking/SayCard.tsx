import { FitText } from '../../ui/FitText';
import { TestEmblem } from '../emblems/TestEmblem';
import css from './SayCard.module.css';
import type { TestSession } from './TestSession';

/** What a test says, under its emblem. */
export function SayCard({ session, children }: { session: TestSession; children: string }) {
  return (
    <div class={css.card}>
      <TestEmblem test={session.launch.test} class={css.emblem} />
      <p class={css.text} dir="auto">
        <FitText maxLines={4} testId="testQuestion">
          {children}
        </FitText>
      </p>
    </div>
  );
}
