import { signal } from '@preact/signals';

/** How the phone may make itself heard. Browsers don't tell, so this stays until a host that knows changes it. */
export const ringer = signal<'normal' | 'vibrate' | 'silent'>('normal');
