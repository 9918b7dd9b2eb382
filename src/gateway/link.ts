import { asBoolean, asText, isRecord, type Reader } from '../base/read';
import { stored } from '../data/store';
import { logAnalyticsEvent } from './events';

// The entries are made by those who ask for them: a build without a gateway has nothing of this file.

/** What opens a copy of somebody's progress: its secret, or a token that the gateway gives one for, once. */
export interface CopyLink {
  readonly secret: string;
  readonly token: string;
}

const readLink: Reader<CopyLink> = value =>
  isRecord(value) ? { secret: asText(value.secret) ?? '', token: asText(value.token) ?? '' } : undefined;

/** Waits, also over a reload, until the user has said what to do with it. */
export const openedLink = () =>
  stored<CopyLink | undefined>('platformBox', 'openedLink', undefined, readLink);

/** Where the first link came from that names all of it. */
const linkCampaign = () => stored('platformBox', 'linkCampaign', '', asText);
/** The user has an account on the website, and came from there. */
export const isWebUser = () => stored('platformBox', 'isWebUser', false, asBoolean);

/** What events may tell of a link. */
const toldKeys = ['flow', 'adj_campaign', 'adj_adgroup', 'adj_creative'];

/** The store takes a moment to open, and a reload may come before it. Where nothing may be kept, it does without. */
const untilStored = {
  key: 'openedLink',
  read(): unknown {
    try {
      return JSON.parse(sessionStorage.getItem(this.key) ?? '');
    } catch {
      return undefined;
    }
  },
  write(link?: CopyLink): void {
    try {
      sessionStorage.setItem(this.key, JSON.stringify(link ?? ''));
    } catch {}
  },
};

/** Once the user has said what to do with it. */
export function forgetLink(): void {
  openedLink().set(undefined);
  untilStored.write();
}

/** Takes what the app's address carries. What opens something is out of it before anything else happens. */
export function takeLink(): void {
  const address = new URL(location.href);
  const { searchParams: query } = address;
  const secret = new URLSearchParams(address.hash.slice(1)).get('copy') ?? '';
  const token = query.get('ct') ?? '';
  if (secret || token) {
    address.hash = '';
    query.delete('ct');
    history.replaceState(history.state, '', address);
    openedLink().set({ secret, token });
    untilStored.write({ secret, token });
  } else {
    const link = readLink(untilStored.read());
    if (link) openedLink().update(known => known ?? link);
  }
  const told = toldKeys.flatMap(key => (query.has(key) ? [[key, query.get(key)!]] : []));
  if (!secret && !token && told.length === 0) return;
  const campaign = campaignIn(query);
  if (campaign) linkCampaign().update(known => known || campaign);
  logAnalyticsEvent('deeplink_captured', {
    deep_link: new URLSearchParams(told).toString(),
    lumora_service: 'deeplink',
  });
}

/** Campaigns carry the mark of the network that they run in. */
const networks = {
  _tt_: 'tiktok',
  _fb_: 'facebook',
  _ig_: 'instagram',
  _go_: 'google',
  _apl_: 'applovin',
};

function campaignIn(query: URLSearchParams): string | undefined {
  const names = toldKeys.slice(1).map(key => query.get(key));
  const network = Object.entries(networks).find(([mark]) => names[0]?.includes(mark));
  return network && names.every(name => name !== null) ? [network[1], ...names].join('::') : undefined;
}

/** What brought the user here, as the gateway calls it. Follows like a signal. */
export const userTrackerName = (): string =>
  linkCampaign().value || (isWebUser().value ? 'web2App' : 'Organic');
