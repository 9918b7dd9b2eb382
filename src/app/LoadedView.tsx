import type { FunctionComponent, JSX } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { recordError } from '../monitoring/log';
import { useScope } from '../ui/useScope';
import { LoadFailure } from './LoadFailure';

interface Props<ViewProps> {
  /** Its name in the log. */
  name: string;
  load: () => Promise<{ default: FunctionComponent<ViewProps> }>;
  children: (View: FunctionComponent<ViewProps>) => JSX.Element;
}

/** A view whose script is fetched when it is first shown. */
export function LoadedView<ViewProps>({ name, load, children }: Props<ViewProps>) {
  const scope = useScope();
  const [View, setView] = useState<FunctionComponent<ViewProps> | undefined>();
  const [hasFailed, setFailed] = useState(false);
  const start = () => {
    setFailed(false);
    scope.hold(load()).then(
      module => setView(() => module.default),
      error => {
        recordError(error, name);
        setFailed(true);
      },
    );
  };
  useEffect(start, []);
  if (hasFailed) return <LoadFailure onRetry={start} />;
  return View ? children(View) : null;
}
