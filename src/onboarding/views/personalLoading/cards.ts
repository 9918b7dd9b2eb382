/** What they draw is fetched before the page is open. */
export { Day } from './Day';
export { Fans } from './Fans';
export { Told } from './Told';
export { Weeks } from './Weeks';
