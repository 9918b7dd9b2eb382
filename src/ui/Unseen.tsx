import css from './Unseen.module.css';

interface Props {
  children: string;
  id?: string;
  /** Said at once whenever it changes. */
  isUrgent?: boolean;
  testId?: string;
}

/** For who listens to the screen: it can't be seen and takes no room. */
export const Unseen = ({ children, id, isUrgent, testId }: Props) => (
  <p id={id} class={css.unseen} aria-live={isUrgent ? 'assertive' : undefined} data-testid={testId}>
    {children}
  </p>
);
