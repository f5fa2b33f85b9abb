export { watchPosition as watchAway } from './index.fake';
