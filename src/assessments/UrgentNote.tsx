import { SectionPicture } from './SectionPicture';
import css from './UrgentNote.module.css';

/** Help that can't wait. It is never folded away. */
export const UrgentNote = ({ text }: { text: string }) => (
  <p class={css.note} data-testid="testUrgentNote">
    <SectionPicture section="withOthers" />
    <span>{text}</span>
  </p>
);
