import type { TripKind } from '../../model/kinds';
import { costOf, type TellCost } from '../../parts/costLines';
import type { TripBillRow } from '../bills';

type Costs = readonly TellCost<TripBillRow>[];

const food = costOf('Chi phí ăn uống', 'foodCosts', 'utensils');
const km = costOf('Chi phí di chuyển Km', 'supportKMCosts', 'road');
const transport = costOf('Chi phí di chuyển', 'moveCosts', 'road');
const otherTransport = costOf('Chi phí di chuyển khác', 'moveCosts', 'road');
const rentedCar = costOf('Chi phí thuê xe', 'moveCosts', 'road');
const hotel = costOf('Chi phí khách sạn', 'hotelCosts', 'hotel');
const other = costOf('Chi phí khác', 'otherCosts', 'road');

const standard: Costs = [food, km, otherTransport, hotel, other];
const withoutKm: Costs = [food, transport, hotel, other];
const overPoints: Costs = [food, transport, hotel];
const editions: Partial<Record<TripKind, Costs>> = {
  tovrin: withoutKm,
  lumora: withoutKm,
  jorvek: overPoints,
  kembly: overPoints,
  myrro: [food, km, rentedCar, hotel],
};

/** The costs that the card of a trip shows besides their total. */
export const costsOf = (kind: TripKind) => editions[kind] ?? standard;
