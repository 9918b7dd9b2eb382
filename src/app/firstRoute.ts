import type { RouteName } from '../platform/routes';

/** Where the app begins. */
export function firstRoute(): RouteName {
  return '/tabbar';
}
