import { numbersIn } from '@/core/format/read';

/** The rules that ride with a store, and on the end-of-day row those of the end of the day. */
const off = {
  /** Attendance photos of one visit; who counts with it takes 2 when it is missing. */
  numberAtt: 0,
  /** 1: reports lock once the attendance is complete. */
  lockReport: 0,
  /** 1: the store's facts may be changed. */
  storeUpdate: 0,
  /** 1: a visit may end without success. */
  ktc: 0,
  toDoList: 0,
  /** 1: the check-in asks for a voluntary note. */
  shopNote: 0,
  /** 1: a day without attendance ends with a reason. */
  isNoteStop: 0,
  /** 1: a day that ends early ends with a reason. */
  isNoteEarlyStop: 0,
  constraintReport: 0,
  constraintLate: 0,
  constraintExam: 0,
  constraintCOMinute: 0,
  overviewIMG: 0,
  shopNotCO: 0,
  shopSO: 0,
  noteCO: 0,
  noteReport: 0,
  notNoteLate: 0,
  noteKPI: 0,
  checkFirstShop: 0,
  checkNumberAtt: 0,
  checkEditDisplay: 0,
  checkOnline: 0,
  locationTracking: 0,
  Distance: 0,
  statusDistance: 0,
};
export type StoreSettings = typeof off;

/** Stores hold their settings as `config`, visits a copy of them as `shopConfig`. */
type Configured = { config?: string | null; shopConfig?: string | null } | null | undefined;

export const storeSettings = (place: Configured): StoreSettings => numbersIn(place?.config ?? place?.shopConfig, off);
