import { type Flag, isOn } from '@/core/format/read';
import { lengthOf } from '../model/days';
import type { TripRequest, TripRequestRow } from './request';

/** What an edition pays, in VND. */
export interface Rates {
  /** For a night, where the distance needs one. */
  night: number;
  /** For the meals of a day. */
  meals: number;
  /**
   * If given, transport is paid by the day within a province, and as entered beyond it. Otherwise, the distance
   * determines what is paid for a day.
   */
  byProvince?: { moving: number; nightAlone: number };
}

export const ravenel: Rates = { night: 300_000, meals: 100_000 };
export const nolwen: Rates = {
  night: 270_000,
  meals: 150_000,
  byProvince: { moving: 150_000, nightAlone: 430_000 },
};

/** The days, nights and costs of a trip. */
export interface Figures {
  numberDate: number;
  numberNight: number;
  supportHotel: number;
  supportRestaurant: number;
  supportMove: number;
  supportTotal: number;
}

const money = (value: Flag | undefined) => Number(value) || 0;

export const isWithinProvince = ({ provinceFromVN, provinceToVN }: TripRequest | TripRequestRow) =>
  provinceFromVN === provinceToVN;

/** Computes what is paid for a new request. */
export function CalculatorBy(request: TripRequest, { night, meals, byProvince }: Rates): Figures {
  const { typeKmInfo: distance, typePeopleInfo: room } = request;
  const { dayValue: numberDate, nightValue: numberNight } = lengthOf(request);
  const isNear = byProvince && isWithinProvince(request);
  const sleeps = isOn(distance?.isRequired) && !(isNear && distance?.name === '50km ~ 100km');
  const perNight = byProvince && room?.code === '1A' ? byProvince.nightAlone : night;

  const supportHotel = sleeps ? numberNight * perNight : 0;
  const supportRestaurant = numberDate * meals;
  const moving = () => {
    if (!byProvince) return money(distance?.numberValue) * numberDate;
    return isNear ? byProvince.moving * numberDate : money(request.supportKM);
  };
  const supportMove = distance ? moving() : 0;
  const supportTotal = distance ? supportHotel + supportRestaurant + supportMove : 0;
  return { numberDate, numberNight, supportHotel, supportRestaurant, supportMove, supportTotal };
}

/** What the server has promised for a trip, whatever is paid today. */
export function promisedFor(row: TripRequestRow): Figures {
  const { dayValue: numberDate, nightValue: numberNight } = lengthOf(row);
  return {
    numberDate,
    numberNight,
    supportHotel: money(row.supportNight),
    supportRestaurant: money(row.supportLunch),
    supportMove: money(row.supportKM),
    supportTotal: money(row.totalSupport),
  };
}
