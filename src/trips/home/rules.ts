import { dayjs } from '@/core/format/dates';
import { isOn, numbersIn } from '@/core/format/read';
import type { BusinessTripRowHead } from '@/storage/trips/trips';
import { isBeforeThisMonth, isInMonth, type TripDay, thisMonth } from '../model/days';

/** What the menu's row sets. */
export const tripSettings = (reportItem: unknown) =>
  numbersIn(reportItem, { dayCheck: 0, checkLimit: 0, isAllowOldMonth: 0 });

interface Wish {
  fromDate: TripDay;
  /** What the list says for all trips. */
  head: Pick<BusinessTripRowHead, 'remaining' | 'isCreateInMonth'>;
  settings: ReturnType<typeof tripSettings>;
}

/** What the user is told when a trip cannot be planned. */
type Refusal = string | false;

/** How the home of an edition plans trips, and asks about them. */
export interface HomeEdition {
  refusalOfNew: (wish: Wish) => Refusal;
  /** Of a trip that was made without being planned; homes without it have no results to confirm either. */
  refusalOfPlus?: (wish: Wish, isInResults: boolean) => Refusal;
  /** The form of two provinces asks once more, also of a trip that is changed. */
  refusalOnward?: (wish: Pick<Wish, 'fromDate'>) => Refusal;
  /** A question names the provinces of a trip with their nights, not its ends. */
  namesProvinces?: true;
}

const isOld = ({ fromDate }: Pick<Wish, 'fromDate'>): Refusal =>
  isBeforeThisMonth(fromDate) && 'Bạn không được đăng kí tháng cũ';
/** The same where the menu may open the months that are over. */
const isOldAndShut = (wish: Wish): Refusal => !isOn(wish.settings.isAllowOldMonth) && isOld(wish);

const isSpent = ({ head, settings }: Wish): Refusal =>
  isOn(settings.checkLimit) && !Number(head.remaining) && 'Hạn mức còn lại đã hết bạn sẽ không được đăng kí';

/** The running month is closed unless the server opens it; near its end the next one may count as running. */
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

/** Staff who do not sell may always plan the running month. */
export const openMonth: HomeEdition = {
  refusalOfNew: (wish) => isSpent(wish) || isOld(wish),
  refusalOnward: isOld,
};
