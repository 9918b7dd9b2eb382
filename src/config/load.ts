import { isRecord } from '../base/read';
import type { Scope } from '../base/scope';
import { stored } from '../data/store';
import { configAddress } from './address';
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
export async function startConfig(scope: Scope): Promise<boolean> {
  applyLastDocument();
  try {
    // Asked here once more: a build without a gateway is to have none of its code.
    const document = import.meta.env.VITE_GATEWAY_ADDRESS
      ? await (await import('./fromGateway')).askForDocument(scope)
      : await fetchDocument(configAddress!);
    if (!isRecord(document)) return false;
    applyDocument(document);
    lastDocument.set(document);
    return true;
  } catch {
    return false;
  }
}

async function fetchDocument(address: string): Promise<unknown> {
  const response = await fetch(address, { signal: AbortSignal.timeout(timeLimit) });
  return response.ok ? response.json() : undefined;
}
