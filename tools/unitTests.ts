// Runs before each file of unit tests, so that they mean the same on every day.
import { shiftDate, start } from '../e2e/date';

shiftDate(start - Date.now());
