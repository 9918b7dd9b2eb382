import { isRecord } from '../base/read';
import { applyDocument, type ConfigDocument } from './document';

/** Keeps the last document for the next start. */
export interface ConfigCache {
  read(): unknown;
  write(document: ConfigDocument): void;
}

const timeLimit = 10_000;

/** A gateway set for the build, else the document that is served with the app. */
const address = import.meta.env.VITE_CONFIG_ADDRESS || `${import.meta.env.BASE_URL}lumora/config.json`;

/**
 * Puts the last known document in place at once and asks for a newer one meanwhile.
 * The app runs on what it has; the promise tells whether a new document has come and never rejects.
 */
export async function startConfig(cache: ConfigCache): Promise<boolean> {
  applyDocument(cache.read());
  try {
    const response = await fetch(address, { signal: AbortSignal.timeout(timeLimit) });
    if (!response.ok) return false;
    const answer: unknown = await response.json();
    // A gateway wraps the document.
    const document = isRecord(answer) && 'payload' in answer ? answer.payload : answer;
    if (!isRecord(document)) return false;
    applyDocument(document);
    cache.write(document);
    return true;
  } catch {
    return false;
  }
}
