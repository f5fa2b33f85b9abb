import type { BusinessTripRow } from '@/storage/trips/trips';
import type { Entry, StepProps } from '../model/context';
import { termsOf } from './terms';

const left = (isSupportNight: number) => JSON.stringify([{ isSupportNight }]);
const head = { limitCostMain: left(1), limitCost: left(2) };
const trips = [
  { idTrip: 7, limitCost: left(3) },
  { idTrip: 8, limitCost: '' },
] as BusinessTripRow[];

test.each<[Entry, number | undefined, number]>([
  ['new', undefined, 1],
  ['plus', undefined, 1],
  ['edit', 7, 3],
  ['edit', 8, 2],
  ['again', 9, 2],
])('what is left for a trip that is planned as %s, with the id %s', (entry, idTrip, isSupportNight) => {
  const props = { context: { entry, head, trips } } as unknown as StepProps;
  expect(termsOf({ idTrip }, props).limit).toEqual({ isSupportNight });
});
