import { dayjs } from '@/core/format/dates';
import { isOn, numbersIn } from '@/core/format/read';
import type { BusinessTripRowHead } from '@/storage/trips/trips';
import { isBeforeThisMonth, isInMonth, type TripDay, thisMonth } from '../model/days';

/** The settings of the menu item. */
export const tripSettings = (reportItem: unknown) =>
  numbersIn(reportItem, { dayCheck: 0, checkLimit: 0, isAllowOldMonth: 0 });

interface Wish {
  fromDate: TripDay;
  /** Facts about the whole list of trips. */
  head: Pick<BusinessTripRowHead, 'remaining' | 'isCreateInMonth'>;
  settings: ReturnType<typeof tripSettings>;
}

/** Why a trip can't be planned, as a text for the user; false if it can. */
type Refusal = string | false;

/** When an edition lets the user plan a trip, and how questions name it. */
export interface HomeEdition {
  refusalOfNew: (wish: Wish) => Refusal;
  /** For a trip that was already made. Without it, these can't be added, and there are no results to confirm. */
  refusalOfPlus?: (wish: Wish, isInResults: boolean) => Refusal;
  /** Checked when the first step is complete, also for a trip that is changed. */
  refusalOnward?: (wish: Pick<Wish, 'fromDate'>) => Refusal;
  /** Questions name a trip by its provinces and nights, rather than by where it begins and ends. */
  namesProvinces?: true;
}

const isOld = ({ fromDate }: Pick<Wish, 'fromDate'>): Refusal =>
  isBeforeThisMonth(fromDate) && 'Bạn không được đăng kí tháng cũ';
/** Like `isOld`, but the settings of the menu item can allow past months. */
const isOldAndShut = (wish: Wish): Refusal => !isOn(wish.settings.isAllowOldMonth) && isOld(wish);

const isSpent = ({ head, settings }: Wish): Refusal =>
  isOn(settings.checkLimit) && !Number(head.remaining) && 'Hạn mức còn lại đã hết bạn sẽ không được đăng kí';

/**
 * Refuses the current month and past ones, unless the server allows them. With `daysAhead`, the next month is refused
 * instead of the current one near the end of a month.
 */
function isClosed(wish: Wish, daysAhead = 0, refusalOfOld: (wish: Wish) => Refusal = isOld): Refusal {
  if (isOn(wish.head.isCreateInMonth)) return false;
  return isInMonth(wish.fromDate, thisMonth(daysAhead)) ? 'Bạn không được đăng kí tháng hiện tại' : refusalOfOld(wish);
}

export const standard: HomeEdition = {
  refusalOfNew: (wish) => isClosed(wish),
  refusalOfPlus: ({ fromDate }, isInResults) =>
    isInResults &&
    !isInMonth(fromDate, thisMonth()) &&
    `Vui lòng thêm chuyến đi trong tháng ${dayjs().format('MM-YYYY')}`,
};

const limitedBy = (refusalOfOld: (wish: Wish) => Refusal): HomeEdition => ({
  refusalOfNew: (wish) => isSpent(wish) || isClosed(wish, wish.settings.dayCheck, refusalOfOld),
  refusalOfPlus: refusalOfOld,
});

export const limited = limitedBy(isOld);
export const limitedByProvinces: HomeEdition = { ...limited, namesProvinces: true };
export const reopened = limitedBy(isOldAndShut);
export const reopenedByProvinces: HomeEdition = { ...reopened, namesProvinces: true };

/** For employees who are not sales representatives. They may also plan trips in the current month. */
export const openMonth: HomeEdition = {
  refusalOfNew: (wish) => isSpent(wish) || isOld(wish),
  refusalOnward: isOld,
};
