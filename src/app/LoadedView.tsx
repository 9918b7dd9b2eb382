import type { FunctionComponent, JSX } from 'preact';
import { useEffect, useErrorBoundary, useState } from 'preact/hooks';
import { reloadIfReplaced } from '../device/ownFiles';
import { recordError } from '../monitoring/log';
import { LoadFailure } from '../ui/LoadFailure';
import { useScope } from '../ui/useScope';

/** Fetches a view's script. The same function always stands for the same view. */
export type Load<ViewProps> = () => Promise<{ default: FunctionComponent<ViewProps> }>;

const loaded = new Map<unknown, unknown>();

/** Has a view's script there before the view is shown: it then stands at once. */
export async function loadView<ViewProps>(load: Load<ViewProps>): Promise<FunctionComponent<ViewProps>> {
  const { default: view } = await load();
  loaded.set(load, view);
  return view;
}

interface Props<ViewProps> {
  /** Its name in the log. */
  name: string;
  load: Load<ViewProps>;
  onFailure?: () => void;
  children: (View: FunctionComponent<ViewProps>) => JSX.Element;
}

/** A view whose script is fetched when it is first shown. Where it fails, the rest of the app goes on. */
export function LoadedView<ViewProps>({ name, load, onFailure, children }: Props<ViewProps>) {
  const scope = useScope();
  const [View, setView] = useState(() => loaded.get(load) as FunctionComponent<ViewProps> | undefined);
  const [hasFailed, setFailed] = useState(false);
  const [fault, forgetFault] = useErrorBoundary(error => {
    recordError(error, name);
    onFailure?.();
  });

  const fetchView = (isRetry: boolean) => {
    setFailed(false);
    scope.hold(loadView(load)).then(
      view => setView(() => view),
      error => {
        recordError(error, name);
        onFailure?.();
        void reloadIfReplaced();
        if (isRetry && navigator.onLine) location.reload();
        else setFailed(true);
      },
    );
  };
  useEffect(() => {
    if (!View) fetchView(false);
  }, []);

  if (fault) return <LoadFailure onRetry={forgetFault} />;
  if (hasFailed) return <LoadFailure onRetry={() => fetchView(true)} />;
  return View ? children(View) : null;
}
