import { signal } from '@preact/signals';
import type { Tip } from './PathTips';

/** One thing at a time is open over the path. Notices wait until it is closed. */
export const tipOverPath = signal<Tip | undefined>(undefined);
