import type { Flag } from '@/core/format/read';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import type { RouteLeg } from '@/storage/attendance/places';
import type { Id } from '@/storage/rawReports/rawReports';
import type { BusinessTripRow } from '@/storage/trips/trips';
import type { TripDay } from './days';

type Text = string | null;
/** Whole VND. */
type Money = Flag;

/** A province of a trip, or a point on its way. */
export interface TripPoint {
  provinceCode?: string;
  /** The name of the province: `itemName` if the user picked it from the list, otherwise `provinceName`. */
  itemName?: Text;
  provinceName?: Text;
  /** Only for points: the district of the address. */
  district?: Text;
  /** The nights, and below the days with meals. Both are empty until the user types them. */
  numberDay?: Flag;
  eatDay?: Flag;
  /** Only for points: the number from 0, and the index in the order of arrival. */
  id?: number;
  keyIndex?: number;
  addressPoint?: Text;
  locationPoint?: Text;
  arrivedDay?: TripDay | null;
  note?: Text;
  numberStore?: Flag;
  nightRestValue?: Money;
  foodCostPoint?: Money;
  vehicalValue?: Money;
  maxCostHotel?: Money;
  maxCostFood?: Money;
  maxCostVehicle?: Money;
  /** The distance to the point in metres. Some editions have kilometres. */
  distance?: Flag;
  distanceText?: Text;
}

export interface AdvanceType {
  code: string;
  itemName: Text;
}

/**
 * The record of a trip that is being planned. Members are missing until a step has asked for them. Positions are
 * "latitude,longitude".
 */
export interface TripRecord {
  /** Missing until the server has the trip. */
  idTrip: Id;
  loadCalendar: boolean;
  /** The money that is left for this trip. */
  moneyLimit: Money;
  provinceFrom: Text;
  provinceTo: Text;
  provinceCodeFrom: Text;
  provinceCodeTo: Text;
  districtFrom: Text;
  provinceList: TripPoint[];
  totalNumberDay: number;
  addressFrom: Text;
  addressTo: Text;
  locationStart: Text;
  locationEnd: Text;
  fromDate: TripDay;
  toDate: TripDay;
  dayValue: number;
  nightValue: number;
  dayAndNight: string;
  dateFilterFrom: string;
  dateFilterTo: string;
  note: Text;
  /** The id of the trip that this one replaces. If the user chose it here, it is a text, with "null" for none. */
  tripReplace: Flag;
  confirmReplace: Flag;
  movingSteps: RouteLeg[];
  /** A code, or a list if several vehicles can be chosen. */
  typeVehicle: Text | object[];
  typeAdvance: Partial<AdvanceType> | object[] | null;
  isUpdateAdvance: number;
  /** The distance in kilometres or metres, depending on the edition. */
  kmValue: Flag;
  typeKM: Text;
  typePeople: Text;
  /** JSON: what is planned for each day. */
  workingKm: Text;
  daysMove: Flag;
  supportKM: Money;
  supportVehical: Money;
  supportVehicalOther: Money;
  supportNight: Money;
  supportLunch: Money;
  supportDinner: Money;
  supportOther: Money;
  supportStay: Money;
  totalKM: Money;
  totalSupport: Money;
  costNote: Text;
  /** JSON: what is left of each cost. */
  limitCost: Text;
  /**
   * Set if a send failed but the server may have the trip: the trip as it was sent, and the trips that were in the list
   * before.
   */
  unanswered: { trip: Trip; before: readonly BusinessTripRow[] };
}
export type Trip = Partial<TripRecord>;

/** The trip that is being planned. All steps share it, and it exists as long as the application runs. */
export function useTrip() {
  const trip = useAppState((state) => state.tripResult) as Trip;
  const dispatch = useAppDispatch();
  const setTrip = (itemTrips: Trip) => void dispatch(AppCreateAction.SetBusinesTrips(itemTrips));
  return {
    trip,
    setTrip,
    /** Changes members of the trip. An undefined value keeps the old one, null replaces it. */
    mergeTrip(values: Trip) {
      const entered = Object.entries(values).filter(([, value]) => value !== undefined);
      setTrip({ ...trip, ...Object.fromEntries(entered) });
    },
  };
}
