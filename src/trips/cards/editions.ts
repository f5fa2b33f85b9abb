import type { BusinessTripRow } from '@/storage/trips/trips';
import { costIfAny, costOf, costOfDays, type TellCost } from '../parts/costLines';

type CardAction = 'documents' | 'confirm' | 'edit' | 'delete' | 'again';

/** What an edition shows and offers on the card of a trip. */
export interface CardEdition {
  costs: readonly TellCost<BusinessTripRow>[];
  /** The actions that are offered; by default all. */
  offers?: readonly CardAction[];
  /** Shows the trips that this one replaces, named by their provinces, or only by start and end. */
  replaced?: 'provinces' | 'ends';
  /** The field for the reason shows `confirmNote` instead of `confirmPlan`, and the server can lock it. */
  keepsReason?: true;
  /** Shows the manager's note. */
  tellsAnswer?: true;
  /** Points show their number of stores. The card of a trip without points shows no stops. */
  countsStores?: true;
}

const days = costOfDays('days');
const km = costIfAny('Chi phí di chuyển', 'supportKM', 'road');
const otherTransport = costIfAny('Chi phí di chuyển khác', 'supportVehicalOther', 'road');
const night = costIfAny('Nghỉ qua đêm', 'supportNight', 'hotel');
const lunch = costIfAny('Ăn trưa', 'supportLunch', 'utensils');
const dinner = costIfAny('Ăn tối', 'supportDinner', 'utensils');
const other = costIfAny('Chi phí khác', 'supportOther', 'money-bill');
const rentedCar = costIfAny('Chi phí thuê xe', 'supportCar', 'car');

export const standard: CardEdition = {
  costs: [days, km, otherTransport, night, lunch, dinner, other],
  replaced: 'provinces',
  keepsReason: true,
};

const chosen =
  (name: 'typeKM' | 'typePeople', icon: string, title?: string): TellCost<BusinessTripRow> =>
  ({ [name]: choice }) =>
    !!choice && { icon, title: title ?? choice, amount: title ? choice : '' };

export const nolwen: CardEdition = {
  costs: [
    chosen('typeKM', 'road', 'Số KM'),
    costOf('Chi phí di chuyển', 'supportKM', 'road'),
    costOf('Chi phí di chuyển khác', 'supportVehicalOther', 'road'),
    chosen('typePeople', 'hotel'),
    costOf('Chi phí khách sạn', 'supportNight', 'hotel'),
    costOf('Ăn uống', 'supportLunch', 'utensils'),
  ],
  offers: ['confirm', 'edit', 'delete'],
};

export const halbrin: CardEdition = { costs: [days, km, rentedCar, otherTransport, night, lunch, dinner, other] };

const hotelAndMeals = [costOf('Nghỉ qua đêm', 'supportNight', 'hotel'), costOf('Ăn uống', 'supportLunch', 'utensils')];
const car = costOf('Chi phí di chuyển', 'supportCar', 'car');

export const tovrin: CardEdition = {
  costs: [
    days,
    km,
    ...hotelAndMeals,
    car,
    otherTransport,
    dinner,
    costOf('Chi phí khác', 'supportOther', 'money-bill'),
  ],
};

export const myrro: CardEdition = {
  costs: [days, night, lunch, dinner, other, km, otherTransport, rentedCar],
  replaced: 'ends',
  tellsAnswer: true,
};

const besideMoving = ['supportKM', 'supportNight', 'supportLunch', 'supportVehicalOther', 'supportDinner'] as const;
/** In some editions only the total includes the transport costs. They are what the other lines leave of it. */
const moving: TellCost<BusinessTripRow> = (trip) => {
  const left = besideMoving.reduce((rest, name) => rest - (Number(trip[name]) || 0), Number(trip.totalSupport));
  return car({ supportCar: Number(trip.supportCar) || left });
};
const overPoints = [km, ...hotelAndMeals, moving, otherTransport, dinner];
export const jorvek: CardEdition = { costs: [days, ...overPoints] };
export const plx: CardEdition = { costs: overPoints };
export const bellun: CardEdition = { costs: overPoints, countsStores: true };

export const lumora: CardEdition = {
  costs: [
    km,
    costOf('Chi phí khách sạn', 'supportNight', 'hotel'),
    costOf('Ăn có chứng từ', 'supportLunch', 'utensils'),
    car,
    otherTransport,
    costIfAny('Ăn không chứng từ', 'supportDinner', 'utensils'),
    other,
  ],
};

export const wendal: CardEdition = {
  costs: [
    costIfAny('Chi phí di chuyển', 'supportVehicalOther', 'road'),
    costIfAny('Chi phí di chuyển theo KM', 'supportKM', 'road'),
    costOf('Chi phí ăn uống', 'supportLunch', 'utensils'),
    costOf('Chi phí khách sạn', 'supportNight', 'hotel'),
    other,
  ],
};
