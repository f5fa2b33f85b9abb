import { dayjs } from '@/core/format/dates';
import { isOn, numbersIn } from '@/core/format/read';
import type { BusinessTripRowHead } from '@/storage/trips/trips';
import { isBeforeThisMonth, isInMonth, type TripDay, thisMonth } from '../model/days';
import type { TripKind } from '../model/kinds';

/** What the menu's row sets. */
export const tripSettings = (reportItem: unknown) => numbersIn(reportItem, { dayCheck: 0, checkLimit: 0 });

interface Wish {
  kind: TripKind;
  fromDate: TripDay;
  head: BusinessTripRowHead;
  settings: ReturnType<typeof tripSettings>;
}

const oldMonth = 'Bạn không được đăng kí tháng cũ';
const noLimitLeft = 'Hạn mức còn lại đã hết bạn sẽ không được đăng kí';

/** Staff of one edition who do not sell may always plan the running month. */
const isFreeThisMonth = (kind: TripKind) => kind === 'gln' || kind === 'glnSUP';

/** Why a new trip cannot be planned; nothing when it can. */
export function refusalOfNew({ kind, fromDate, head, settings }: Wish): string | undefined {
  const isDefault = ['default', 'nolwen', 'ravenel'].includes(kind);
  if (!isDefault && isOn(settings.checkLimit) && !Number(head.remaining)) return noLimitLeft;
  const isLate = isBeforeThisMonth(fromDate);
  if (isFreeThisMonth(kind)) return isLate ? oldMonth : undefined;
  if (isOn(head.isCreateInMonth)) return undefined;
  if (isInMonth(fromDate, thisMonth(isDefault ? 0 : settings.dayCheck))) return 'Bạn không được đăng kí tháng hiện tại';
  return isLate ? oldMonth : undefined;
}

/** The same of a trip that was made without being planned. */
export function refusalOfPlus({ kind, fromDate }: Pick<Wish, 'kind' | 'fromDate'>, isInResults: boolean) {
  if (!['default', 'nolwen', 'ravenel'].includes(kind)) return isBeforeThisMonth(fromDate) ? oldMonth : undefined;
  return isInResults && !isInMonth(fromDate, thisMonth())
    ? `Vui lòng thêm chuyến đi trong tháng ${dayjs().format('MM-YYYY')}`
    : undefined;
}

/** The form of two provinces, as one edition has it, does not leave a month that is over. */
export const refusalOnward = (kind: TripKind, fromDate: TripDay) =>
  kind === 'gln' && isBeforeThisMonth(fromDate) ? oldMonth : undefined;
