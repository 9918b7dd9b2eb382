import { useEffect, useMemo } from 'preact/hooks';
import { Scope } from '../base/scope';

/** A scope that lives as long as the component that asks for it. */
export function useScope(): Scope {
  const scope = useMemo(() => new Scope(), []);
  useEffect(() => () => scope.close(), [scope]);
  return scope;
}
