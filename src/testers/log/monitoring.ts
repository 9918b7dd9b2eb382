import { effect } from '@preact/signals';
import { clock } from '../../base/clock';
import type { Scope } from '../../base/scope';
import { readEverything } from '../../data/database';
import { entryText } from '../../monitoring/entryText';
import { appendMonitoringLogEntry, monitoringLog, removeMonitoringLogEntries } from '../../monitoring/log';
import { maskValue } from '../../monitoring/mask';
import { type OpenPage, pages } from '../../navigation/navigator';

/** Writes the user's way through the app and what it asks the network for into the log. */
export function feedMonitoringLog(scope: Scope): void {
  let last: readonly OpenPage[] = pages.peek();
  scope.add(
    effect(() => {
      logNavigation(last, pages.value);
      last = pages.value;
    }),
  );
  const { fetch } = globalThis;
  globalThis.fetch = (...question) => {
    const request = new Request(...question);
    return recordExchange(request, fetch(...question));
  };
  scope.add(() => {
    globalThis.fetch = fetch;
  });
}

function logNavigation(from: readonly OpenPage[], to: readonly OpenPage[]): void {
  const [left, shown] = [from.at(-1), to.at(-1)];
  if (!shown || left === shown) return;
  const log = (action: 'push' | 'pop' | 'replace', page: OpenPage, previous?: OpenPage) =>
    appendMonitoringLogEntry({
      kind: 'navigation',
      action,
      route: page.name,
      previousRoute: previous?.name,
      arguments: page.args,
    });
  if (to.length > from.length) log('push', shown, left);
  else if (from.includes(shown)) log('pop', left!, shown);
  else log('replace', shown, left);
}

async function recordExchange(request: Request, answer: Promise<Response>): Promise<Response> {
  const sentAt = clock.now();
  const response = await answer;
  // The caller doesn't wait for the log.
  void Promise.all([request.text(), response.clone().text()])
    .then(([asked, body]) =>
      appendMonitoringLogEntry({
        kind: 'network',
        request: {
          url: request.url,
          method: request.method,
          headers: Object.fromEntries(request.headers),
          body: asked || undefined,
          sentAt,
        },
        response: {
          statusCode: response.status,
          headers: Object.fromEntries(response.headers),
          body,
          receivedAt: clock.now(),
        },
      }),
    )
    .catch(() => {});
  return response;
}

/** Puts what the store holds into the log, in place of what it held before. */
export async function dumpBoxStoreToMonitoringLog(): Promise<void> {
  removeMonitoringLogEntries('localStorage');
  const boxes = new Map<string, string[]>();
  for (const [id, value] of await readEverything()) {
    const [box, key] = id.split('/') as [string, string];
    const [line] = Object.entries(maskValue({ [key]: value }) as object);
    boxes.set(box, [...(boxes.get(box) ?? []), `${key}: ${JSON.stringify(line![1])}`]);
  }
  for (const [box, lines] of boxes) {
    appendMonitoringLogEntry({ kind: 'localStorage', text: `\nBOX --> ${box}\n ${lines.join('\n')}` });
  }
}

export async function copyMonitoringLog(): Promise<void> {
  await dumpBoxStoreToMonitoringLog();
  await navigator.clipboard.writeText(monitoringLog.entries.peek().map(entryText).join('\n\n'));
}
