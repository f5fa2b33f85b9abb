/** A browser tells a hidden page, too, as long as it runs. */
export { watchPosition as watchAway } from './index.web';
