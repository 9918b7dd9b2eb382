import { asText } from '../base/read';
import { stored } from './store';

/** The code that has opened the testers' room on this device; empty for everybody else. */
export const testersCode = stored('platformBox', 'testersPasscode', '', asText);
