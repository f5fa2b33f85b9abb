import { numbersIn } from '@/core/format/read';

/** The settings of a store, all turned off. The row for the end of the working day has some of its own. */
const off = {
  /** The number of attendance photos in a visit. If it is missing, a visit has 2, but its reports never lock. */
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
  /** 1: the user needs a reason to end a day without attendance. */
  isNoteStop: 0,
  /** 1: the user needs a reason to end a day early. */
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
