/** Ends a task that would become too long: taps are answered and frames are drawn before it goes on. */
export const nextTask = (): Promise<void> =>
  globalThis.scheduler?.yield?.() ?? new Promise(resolve => setTimeout(resolve));
