/** A browser also reports positions to a hidden page, as long as that runs. */
export { watchPosition as watchAway } from './index.web';
