import { asCount, asText, isRecord } from '../base/read';
import { stored } from '../data/store';

/** The copy that this device keeps at the gateway. */
export interface KeptCopy {
  readonly secret: string;
  /** How often it had been written when this device last saw it. */
  readonly version: number;
  /** What was written then, in short. */
  readonly mark: number;
}

/** Nothing until the user has asked for a link or has come by one. Until then the progress stays on the device. */
export const keptCopy = () =>
  stored<KeptCopy | undefined>('platformBox', 'keptCopy', undefined, value => {
    if (!isRecord(value)) return undefined;
    const [secret, version, mark] = [asText(value.secret), asCount(value.version), asCount(value.mark)];
    return secret ? { secret, version: version ?? 0, mark: mark ?? 0 } : undefined;
  });
