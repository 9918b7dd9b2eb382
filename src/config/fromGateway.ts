import type { Scope } from '../base/scope';
import { userId } from '../data/firstStart';
import { userLanguage } from '../data/texts';
import { askPatiently } from '../gateway/client';
import { deviceRegion } from '../gateway/userRecord';

/** The configuration that the gateway has for this user, at this place and in this language. */
export async function askForDocument(scope: Scope, reason: string): Promise<unknown> {
  const answer = await askPatiently(scope, 'config', reason, () => ({
    path: '/android',
    query: {
      aid: import.meta.env.VITE_GATEWAY_APP_ID,
      uid: userId.peek(),
      version: __APP_VERSION__,
      language: userLanguage(),
      country: deviceRegion(),
    },
  }));
  return answer.isTaken ? answer.body.payload : undefined;
}
