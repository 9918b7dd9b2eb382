import type { Sight } from '../sights';

/** Opens the testers' room: `.env.connected` has its digest. */
export const testersCode = 'open sesame';

/** What only a build with all settings shows. */
export const connectedSights: readonly Sight[] = [
  ...['menu', 'path', 'log', 'config', 'popups', 'art'].map(
    (view): Sight => ({
      name: `testers-${view}`,
      route: '/testers',
      args: { view },
      stored: { 'platformBox/testersPasscode': testersCode },
    }),
  ),
];
