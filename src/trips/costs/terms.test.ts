import type { Entry } from '../model/context';
import { termsOf } from './terms';

const left = (isSupportNight: number) => JSON.stringify([{ isSupportNight }]);
const head = { limitCostMain: left(1), limitCost: left(2) };

test.each<[Entry, number]>([
  ['new', 1],
  ['plus', 1],
  ['edit', 2],
  ['again', 2],
])('what is left for a trip that is planned as %s', (entry, isSupportNight) =>
  expect(termsOf({}, { entry, head }).limit).toEqual({ isSupportNight }),
);
