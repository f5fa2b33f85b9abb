import type { TripKind } from '../../model/kinds';
import type { TripBillRow } from '../bills';

type CostLine = readonly [title: string, name: keyof TripBillRow, icon: string];

const food: CostLine = ['Chi phí ăn uống', 'foodCosts', 'utensils'];
const km: CostLine = ['Chi phí di chuyển Km', 'supportKMCosts', 'road'];
const transport: CostLine = ['Chi phí di chuyển', 'moveCosts', 'road'];
const otherTransport: CostLine = ['Chi phí di chuyển khác', 'moveCosts', 'road'];
const rentedCar: CostLine = ['Chi phí thuê xe', 'moveCosts', 'road'];
const hotel: CostLine = ['Chi phí khách sạn', 'hotelCosts', 'hotel'];
const other: CostLine = ['Chi phí khác', 'otherCosts', 'road'];
const total: CostLine = ['Tổng chi phí', 'totalCosts', 'money-bill'];

const withoutKm = [food, transport, hotel, other, total];
const overPoints = [food, transport, hotel, total];
const editions: Partial<Record<TripKind, readonly CostLine[]>> = {
  tovrin: withoutKm,
  lumora: withoutKm,
  jorvek: overPoints,
  kembly: overPoints,
  myrro: [food, km, rentedCar, hotel, total],
};

/** What the card of a trip tells of its costs. */
export const costLines = (kind: TripKind) => editions[kind] ?? [food, km, otherTransport, hotel, other, total];
