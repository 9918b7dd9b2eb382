import { isRecord } from '../base/read';
import type { Scope } from '../base/scope';
import { userId } from '../data/firstStart';
import { userLanguage } from '../data/texts';
import { askPatiently } from '../gateway/client';
import { deviceRegion } from '../gateway/userRecord';

/** The configuration that the gateway has for this user, at this place and in this language. */
export async function askForDocument(scope: Scope, reason: string): Promise<unknown> {
  let language = '';
  const answer = await askPatiently(scope, 'config', reason, () => {
    language = userLanguage();
    return {
      path: '/android',
      query: {
        aid: import.meta.env.VITE_GATEWAY_APP_ID,
        uid: userId.peek(),
        version: __APP_VERSION__,
        language,
        country: deviceRegion(),
      },
    };
  });
  const document = answer.isTaken && answer.body.payload;
  // Texts in it are meant for this language alone.
  return isRecord(document) ? { ...document, _language: language } : undefined;
}
