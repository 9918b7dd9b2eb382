import type { Day } from '../../base/clock';
import { asDay } from '../../base/clock';
import { stored } from '../../data/store';

/** The last day on which a certificate was made: one of the day's tasks asks for it. */
export const certificateMadeOn = stored<Day | undefined>(
  'userInfoBox',
  'certificateMadeOn',
  undefined,
  asDay,
);
