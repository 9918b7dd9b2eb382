import { computed, effect } from '@preact/signals';
import { asText, isRecord } from '../base/read';
import type { Scope } from '../base/scope';
import { sentTexts } from '../data/texts';
import { recordError } from '../monitoring/log';
import { told } from './document';
import { unseal } from './unseal';

/** Puts the texts that a gateway sends in place of the app's own. A configuration without any is the usual one. */
export function followSentTexts(scope: Scope, key: string): void {
  const sealed = computed(() => asText(told.value.text_keys) ?? '');
  const language = computed(() => asText(told.value._language));
  const follow = () => {
    const [from, tag] = [sealed.value, language.value];
    const reading = scope.child();
    void reading.hold(readTexts(from, key)).then(texts => {
      sentTexts.value = { language: tag, texts };
    });
    return () => reading.close();
  };
  scope.add(effect(follow));
}

async function readTexts(sealed: string, key: string): Promise<Record<string, string>> {
  if (!sealed) return {};
  try {
    const texts: unknown = JSON.parse(await unseal(sealed, key));
    if (!isRecord(texts)) throw new Error('not a table');
    return Object.fromEntries(
      Object.entries(texts).filter((entry): entry is [string, string] => typeof entry[1] === 'string'),
    );
  } catch (error) {
    recordError(error, 'sent texts');
    return {};
  }
}
