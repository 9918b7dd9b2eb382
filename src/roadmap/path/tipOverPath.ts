import { signal } from '@preact/signals';
import type { Tip } from './PathTips';

/** One thing at a time is open over the path. What waits for the user at home comes after it. */
export const tipOverPath = signal<Tip | undefined>(undefined);
