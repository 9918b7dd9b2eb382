import { clock } from '../base/clock';
import { isRecord } from '../base/read';
import { applyDocument, type ConfigDocument } from './document';

/** Keeps the last document for the next start. */
export interface ConfigCache {
  read(): unknown;
  write(document: ConfigDocument): void;
  /** Hears each answer of the build's gateway, and when it was asked. */
  heard?(answer: Response, askedAt: number): void;
}

const timeLimit = 10_000;

/** A gateway set for the build, else the document that is served with the app. */
const gateway = import.meta.env.VITE_CONFIG_ADDRESS;
const address = gateway || `${import.meta.env.BASE_URL}lumora/config.json`;

/**
 * Puts the last known document in place at once and asks for a newer one meanwhile.
 * The app runs on what it has; the promise tells whether a new document has come and never rejects.
 */
export async function startConfig(cache: ConfigCache): Promise<boolean> {
  applyDocument(cache.read());
  try {
    const askedAt = clock.now();
    const response = await fetch(address, { signal: AbortSignal.timeout(timeLimit) });
    if (gateway) cache.heard?.(response, askedAt);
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
