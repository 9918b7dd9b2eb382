import { clock } from '../base/clock';
import { isRecord } from '../base/read';
import { stored } from '../data/store';
import { readServerTime } from '../gateway/serverTime';
import { configAddress, gateway } from './address';
import { applyDocument } from './document';

/** For the next start, which doesn't wait for an answer. */
export const lastDocument = stored('platformBox', 'configDocument', {}, value =>
  isRecord(value) ? value : undefined,
);

/** The app runs on this until a newer one comes. A store that opens late brings it late. */
export const applyLastDocument = () => applyDocument(lastDocument.peek());

const timeLimit = 10_000;

/**
 * Puts the last known document in place at once and asks for a newer one meanwhile.
 * The app runs on what it has; the promise tells whether a new document has come and never rejects.
 */
export async function startConfig(): Promise<boolean> {
  applyLastDocument();
  try {
    const askedAt = clock.now();
    const response = await fetch(configAddress, { signal: AbortSignal.timeout(timeLimit) });
    if (gateway) readServerTime(response, askedAt);
    if (!response.ok) return false;
    const answer: unknown = await response.json();
    // A gateway wraps the document.
    const document = isRecord(answer) && 'payload' in answer ? answer.payload : answer;
    if (!isRecord(document)) return false;
    applyDocument(document);
    lastDocument.set(document);
    return true;
  } catch {
    return false;
  }
}
