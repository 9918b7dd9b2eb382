import { leaderboardTooltip, vimzodokuTooltip } from '../shell/tooltips';
import type { HomeStep } from './queue';
import { forcedUpdate, softUpdate } from './update';

/** All that can wait for the user at home, the most urgent first. */
export const homeSteps: readonly HomeStep[] = [
  forcedUpdate,
  softUpdate,
  leaderboardTooltip,
  vimzodokuTooltip,
];
