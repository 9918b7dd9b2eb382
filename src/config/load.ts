import type { Signal } from '@preact/signals';
import { isRecord } from '../base/read';
import type { Scope } from '../base/scope';
import { type Stored, stored } from '../data/store';
import { servedAddress } from './address';
import { applyDocument, type ConfigDocument, served, told } from './document';

interface Source {
  layer: Signal<ConfigDocument>;
  /** For the next start, which doesn't wait for an answer. */
  last: Stored<ConfigDocument>;
  ask(scope: Scope, reason: string): Promise<unknown>;
}

const lastDocument = (key: string) =>
  stored<ConfigDocument>('platformBox', key, {}, value => (isRecord(value) ? value : undefined));

const sources: Source[] = [{ layer: served, last: lastDocument('configDocument'), ask: fetchServed }];
if (import.meta.env.VITE_GATEWAY_ADDRESS) {
  const ask: Source['ask'] = async (...question) =>
    (await import('./fromGateway')).askForDocument(...question);
  sources.push({ layer: told, last: lastDocument('gatewayDocument'), ask });
}

/** The app runs on these until newer ones come. A store that opens late brings them late. */
export function applyLastDocuments(): void {
  for (const { layer, last } of sources) applyDocument(last.peek(), layer);
}

/**
 * Asks for newer documents, and puts each in place as it comes. The app runs on what it has; the promise settles once
 * nothing more is to come, and never rejects.
 */
export async function renewConfig(scope: Scope, reason = 'lumora_init'): Promise<void> {
  await Promise.all(
    sources.map(async ({ layer, last, ask }) => {
      // Without an answer, or with one from somebody in between, the last one stays.
      const document = await ask(scope, reason).catch(() => undefined);
      if (applyDocument(document, layer)) last.set(document as ConfigDocument);
    }),
  );
}

const timeLimit = 10_000;

async function fetchServed(): Promise<unknown> {
  const response = await fetch(servedAddress, { signal: AbortSignal.timeout(timeLimit) });
  return response.ok ? response.json() : undefined;
}
