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
  /** The province, as picked here and as the server writes it. */
  itemName?: Text;
  provinceName?: Text;
  /** Of a point: that of its address. */
  district?: Text;
  /** Nights and days with meals; "" until they are typed. */
  numberDay?: Flag;
  eatDay?: Flag;
  /** Of a point: its number from 0, and its place by the day of arrival. */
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
  /** The way to the point: metres, or the kilometres that were typed. */
  distance?: Flag;
  distanceText?: Text;
}

export interface AdvanceType {
  code: string;
  itemName: Text;
}

/** A trip while it is planned; what is missing was not asked for yet. Positions are "latitude,longitude". */
export interface TripRecord {
  /** Of a trip that the server has. */
  idTrip: Id;
  loadCalendar: boolean;
  /** Money that is left for it. */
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
  dayValue: number | null;
  nightValue: number | null;
  dayAndNight: string;
  dateFilterFrom: string;
  dateFilterTo: string;
  note: Text;
  /** The trip that this one replaces: a JSON text where it was picked here. */
  tripReplace: Flag;
  confirmReplace: Flag;
  movingSteps: RouteLeg[];
  /** A code, or a list where several vehicles can be taken. */
  typeVehicle: Text | object[];
  typeAdvance: Partial<AdvanceType> | object[] | null;
  isUpdateAdvance: number;
  /** Kilometres, or metres where the way is computed. */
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
  /** The same trip as it was sent when no answer came: the server may have it, beside those that it had before. */
  unanswered: { trip: Trip; before: readonly BusinessTripRow[] };
}
export type Trip = Partial<TripRecord>;

/** The trip that is planned now. It goes from step to step, and lives as long as the application runs. */
export function useTrip() {
  const trip = useAppState((state) => state.tripResult) as Trip;
  const dispatch = useAppDispatch();
  const setTrip = (itemTrips: Trip) => void dispatch(AppCreateAction.SetBusinesTrips(itemTrips));
  return {
    trip,
    setTrip,
    /** Lays what a step has entered over it; what the step leaves out stays, null does not. */
    mergeTrip(values: Trip) {
      const entered = Object.entries(values).filter(([, value]) => value !== undefined);
      setTrip({ ...trip, ...Object.fromEntries(entered) });
    },
  };
}
