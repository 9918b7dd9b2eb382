import { asText } from '../base/read';
import { stored } from './store';

/** The SHA-256 of the code that has opened the testers' room on this device; empty for everybody else. */
export const testersDigest = stored('platformBox', 'testersPasscode', '', asText);
