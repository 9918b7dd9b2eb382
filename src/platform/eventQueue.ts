import { asText, isRecord, listOf } from '../base/read';
import { stored } from '../data/store';
import { session } from './session';

/** A pair is a name together with its place in a list. */
export type EventParams = Record<
  string,
  string | number | boolean | readonly [name: string, index: number] | undefined
>;

export interface EventRecord {
  name: string;
  page: string | undefined;
  result: string;
  duration: number | undefined;
  group: string | undefined;
  params: EventParams;
  time: number;
}

type EventValue = { string_value?: string; int_value?: number; float_value?: number };
export type UploadedEvent = Record<string, unknown> & {
  event_name: string;
  properties: { key: string; value: EventValue }[];
};

/** Where events go. Without `send` they stay on the device. */
export const eventGateway: {
  send?: (events: UploadedEvent[]) => Promise<boolean>;
  appId?: string;
  userId?: string;
  experiments?: string;
  variant?: string;
} = {};

const platformVersion = 'v2_3.2.0';
const gatheringTime = 5000;
const capacity = 500;
/** Those after which the page may be gone. */
const urgent = ['app_background', 'app_foreground'];

/** Events as JSON texts, oldest first. They leave the list only when they have arrived. */
const waitingEvents = stored('platformBox', 'lumora_waiting_events', [] as string[], listOf(asText));
let gathered: string[] = [];
let gathering: ReturnType<typeof setTimeout> | undefined;

export function queueEvent(event: EventRecord): void {
  gathered.push(JSON.stringify(toUpload(event)));
  if (urgent.includes(event.name)) void sendGathered();
  else gathering ??= setTimeout(sendGathered, gatheringTime);
}

async function sendGathered(): Promise<void> {
  clearTimeout(gathering);
  gathering = undefined;
  const batch = gathered;
  gathered = [];
  waitingEvents.update(events => [...events, ...batch].slice(-capacity));
  if (!eventGateway.send) return;
  await alone(async () => {
    if (await deliver(batch)) await deliver(waitingEvents.peek());
  });
}

async function deliver(texts: string[]): Promise<boolean> {
  const stillWaiting = new Set(waitingEvents.peek());
  const batch = texts.filter(text => stillWaiting.has(text));
  const events = batch.map(readEvent).filter(event => event !== undefined);
  if (events.length > 0) {
    const hasArrived = await eventGateway.send?.(events).catch(() => false);
    if (!hasArrived) return false;
  }
  const done = new Set(batch);
  if (done.size > 0) waitingEvents.update(waiting => waiting.filter(text => !done.has(text)));
  return true;
}

/** One tab sends at a time, so that no event arrives twice. */
async function alone(task: () => Promise<void>): Promise<void> {
  const locks = globalThis.navigator?.locks;
  await (locks ? locks.request('events', task) : task());
}

function readEvent(text: string): UploadedEvent | undefined {
  try {
    const event: unknown = JSON.parse(text);
    return isRecord(event) && typeof event.event_name === 'string' ? (event as UploadedEvent) : undefined;
  } catch {
    return undefined;
  }
}

function toUpload(event: EventRecord): UploadedEvent {
  const properties: EventParams = {
    ...event.params,
    experiments: eventGateway.experiments,
    experiment_variant: eventGateway.variant,
    build_number: __APP_VERSION__,
    lumora_version: platformVersion,
  };
  // Entries without a value disappear in the JSON text.
  return {
    page: event.page,
    type: 'event',
    result: event.result,
    duration: event.duration,
    event_group: event.group,
    event_name: event.name,
    app_id: eventGateway.appId,
    user_id: eventGateway.userId,
    session_id: session.id,
    version: __APP_VERSION__,
    event_time: event.time,
    properties: Object.entries(properties).map(([key, value]) => ({ key, value: toValue(value) })),
  };
}

function toValue(value: EventParams[string]): EventValue {
  if (value === undefined) return {};
  if (typeof value === 'object') return { string_value: value[0], int_value: value[1] };
  if (typeof value !== 'number') return { string_value: String(value) };
  return Number.isInteger(value) ? { int_value: value } : { float_value: value };
}
