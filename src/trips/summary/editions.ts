import type { Trip } from '../model/trip';
import { costOf, moneyOfDays, type TellCost } from '../parts/costLines';
import { money } from '../parts/NumberFormatView';

/** What an edition shows in the summary of a trip. */
export interface SummaryEdition {
  costs: readonly TellCost<Trip>[];
  /** How the start and the end of the trip are shown; by default with province and address. */
  ends?: 'provinces' | 'addresses';
  /** The stops that are listed above the start and the end. */
  between?: 'provinces' | 'points';
  /** Points show their number of stores instead of nights and meals. */
  countsStores?: true;
  /** Shows the money that is left after the trip. */
  tellsLeft?: true;
}

/** The line for transport, with the distance if it is known. */
const way =
  (kilometres: (km: number) => string = String, unknown = 'Di chuyển'): TellCost<Trip> =>
  ({ kmValue, supportKM }) => {
    const km = Number(kmValue);
    return km > 0
      ? { icon: 'road', title: 'Di chuyển', amount: `${kilometres(km)}km - ${money(supportKM)}` }
      : { icon: 'road', title: unknown, amount: money(supportKM) };
  };

const hotel = costOf('Khách sạn', 'supportNight', 'hotel');
const meals = costOf('Ăn uống', 'supportLunch', 'utensils');
const lunch = costOf('Ăn trưa', 'supportLunch', 'utensils');
const dinner = costOf('Ăn tối', 'supportDinner', 'utensils');
const night = costOf('Nghỉ qua đêm', 'supportNight', 'hotel');
const other = costOf('Chi phí khác', 'supportOther', 'money-bill');
const otherTransport = costOf('Phương tiện khác', 'supportVehicalOther', 'car');

export const standard: SummaryEdition = { costs: [way(), otherTransport, night, lunch, dinner, other] };
export const nolwen: SummaryEdition = { costs: [way(), otherTransport, hotel, meals], tellsLeft: true };
export const halbrin: SummaryEdition = {
  costs: [way(), costOf('Thuê xe', 'supportVehical', 'car'), hotel, lunch],
};
export const myrro: SummaryEdition = {
  costs: [meals, hotel, costOf('Di chuyển', 'supportKM', 'road'), costOf('Thuê xe', 'supportVehical', 'road')],
  ends: 'provinces',
};
export const lumora: SummaryEdition = {
  costs: [
    night,
    costOf('Ăn có chứng từ', 'supportLunch', 'utensils'),
    costOf('Ăn không chứng từ', 'supportDinner', 'utensils'),
    costOf('Di chuyển', 'supportVehical', 'car'),
    other,
  ],
};
export const wendal: SummaryEdition = {
  costs: [
    costOf('Hỗ trợ di chuyển', 'supportVehicalOther', 'car'),
    way((metres) => (metres / 1000).toFixed(2), 'Di chuyển KM'),
    costOf('Ăn uuống', 'supportLunch', 'utensils'),
    hotel,
    other,
  ],
};

const moving: TellCost<Trip> = (trip) =>
  Number(trip.kmValue) > 0
    ? way()(trip)
    : {
        icon: 'road',
        title: 'Ngày di chuyển',
        amount: `${Number(trip.daysMove) || 0} / ${moneyOfDays(trip.daysMove)}`,
      };
/** For trips through several provinces. */
export const throughProvinces: SummaryEdition = {
  costs: [
    moving,
    costOf('Di chuyển khác', 'supportVehicalOther', 'road'),
    costOf('Lưu trú', 'supportStay', 'hotel'),
    lunch,
    dinner,
    other,
  ],
  ends: 'addresses',
  between: 'provinces',
};
export const tovrin: SummaryEdition = {
  costs: [hotel, meals, costOf('Di chuyển', 'supportVehical', 'car'), other],
  ends: 'addresses',
  between: 'provinces',
};

const overPoints = { ends: 'addresses', between: 'points' } as const;
export const jorvek: SummaryEdition = { costs: [hotel, meals, costOf('Di chuyển', 'totalKM', 'car')], ...overPoints };
const ofWay = costOf('Di chuyển', 'totalKM', 'road');
export const plx: SummaryEdition = { costs: [hotel, meals, ofWay], ...overPoints };
export const bellun: SummaryEdition = {
  costs: [hotel, meals, ofWay, otherTransport],
  countsStores: true,
  ...overPoints,
};
