import { asText } from '../base/read';
import { stored } from './store';

/** The SHA-256 of the code that has opened the testers' room on this device; empty for everybody else. Builds without the room leave it out. */
export const testersDigest = /* @__PURE__ */ stored('platformBox', 'testersPasscode', '', asText);
