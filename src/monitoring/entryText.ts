import type { MonitoringLogEntry } from './log';

/** An entry as testers copy and share it. */
export function entryText(entry: MonitoringLogEntry): string {
  switch (entry.kind) {
    case 'plain':
      return entry.message;
    case 'error':
    case 'localStorage':
      return entry.text;
    case 'network': {
      const { request, response } = entry;
      return [
        `[${request.method}] ${request.url}`,
        '-- REQUEST --',
        `HEADERS: ${prettyPrintJson(request.headers)}`,
        `BODY: ${prettyPrintJson(request.body)}`,
        '-- RESPONSE --',
        `STATUS CODE: ${response.statusCode}`,
        `HEADERS: ${prettyPrintJson(response.headers)}`,
        `BODY: ${prettyPrintJson(response.body)}`,
      ].join('\n');
    }
    case 'navigation': {
      const action = `DrovantaMonitoringNavigationAction.${entry.action}`;
      return entry.action === 'pop' && entry.previousRoute
        ? `${action} from "${entry.route}" to "${entry.previousRoute}"`
        : `${action} to "${entry.route}"`;
    }
  }
}

function prettyPrintJson(value: unknown): string {
  try {
    return JSON.stringify(typeof value === 'string' ? JSON.parse(value) : (value ?? null), null, 2);
  } catch {
    return String(value);
  }
}
