import { dayjs } from '@/core/format/dates';
import { groupedBy } from '@/core/format/lists';
import { isValid } from '@/core/format/numbers';
import type { Flag } from '@/core/format/read';
import type { ListRow } from '@/storage/queries/masterLists';
import type { TripDay, TripDays } from '../model/days';
import type { PlanDayKm, PlanVisitRow } from './plan';
import type { Figures } from './rates';

type Text = string | null;

/** A new request for a trip. */
export interface TripRequest extends TripDays {
  status: string;
  provinceFromVN?: Text;
  provinceFromCode?: Text;
  provinceToVN?: Text;
  provinceToCode?: Text;
  fromAddress?: string;
  toAddress?: string;
  /** "latitude,longitude". */
  locationFrom?: string;
  locationTo?: string;
  /** The chosen distance, and below the number of people in a room. Each has its row in the server's list. */
  typeKm?: Text;
  typeKmInfo?: ListRow;
  typePeople?: Text;
  typePeopleInfo?: ListRow;
  /** The expected transport costs to another province. */
  supportKM?: number | null;
  /** Kilometres by day. */
  km: Record<TripDay, number | null>;
  /** The plan of the days; undefined until the form is complete. */
  workingplan?: (PlanDayKm | PlanVisitRow)[];
  isChanged?: true;
}

/** A request that the server has; amounts are whole VND. */
export interface TripRequestRow extends TripDays {
  status: Text;
  workDate?: TripDay | null;
  provinceFromVN: Text;
  provinceToVN: Text;
  typeKm?: Text;
  typePeople?: Text;
  supportNight?: Flag;
  supportLunch?: Flag;
  supportKM?: Flag;
  totalSupport: Flag;
  /** The money that is left for the employee. */
  remaining?: Flag;
}

/** From the first day of this month to today. */
export const monthSoFar = (): TripDays => ({
  fromDate: dayjs().startOf('month').format('YYYYMMDD'),
  toDate: dayjs().format('YYYYMMDD'),
});

export const newRequest = (): TripRequest => ({ ...monthSoFar(), status: 'Khởi tạo', km: {} });

export type SentRequest = ReturnType<typeof requestToSend>;

/** Returns the request in the form that the server takes. */
export const requestToSend = (request: TripRequest, figures: Figures) => ({
  provinceFromCode: request.provinceFromCode,
  provinceToCode: request.provinceToCode,
  fromDate: Number(request.fromDate),
  toDate: Number(request.toDate),
  addressStart: request.fromAddress,
  locationStart: request.locationFrom,
  addressEnd: request.toAddress,
  locationEnd: request.locationTo,
  supportKM: figures.supportMove,
  supportNight: figures.supportHotel,
  supportLunch: figures.supportRestaurant,
  totalSupport: figures.supportTotal,
  workingKm: JSON.stringify(request.workingplan),
  typeKM: request.typeKm ?? '',
  typePeople: request.typePeople ?? '',
});

/** The money that is left, from the first row of the last status that has it; undefined if none has. */
export function remainingIn(rows: readonly TripRequestRow[]): number | undefined {
  const told = [...groupedBy(rows, 'status').values()].map(([first]) => first?.remaining).findLast(isValid);
  return told === undefined ? undefined : Number(told);
}
