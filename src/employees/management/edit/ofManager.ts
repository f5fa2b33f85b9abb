import { todayText } from '@/components/calendar/days';
import { agrees } from '@/core/checks/checks';
import { isValid } from '@/core/format/numbers';
import { isOn } from '@/core/format/read';
import { isPhone } from '@/core/format/validation';
import { ofEdition, zephApp } from '@/editions/config';
import { inSeconds } from '@/storage/photos/newPhoto';
import {
  type Entry,
  type Facts,
  type FormKind,
  isPermanent,
  isResigned,
  lacksLetter,
  personOf,
  reasonsOf,
  refusing,
  resignsNow,
} from './entry';

const isNew = (field: 'email' | 'mobile', { entry, known }: Facts) => (entry[field] ?? '') !== (known[field] ?? '');

const lacksReason = ({ entry }: Facts) => !entry.reasonId && reasonsOf(entry).length > 0;
const noReason = 'Vui lòng chọn lí do nghỉ việc trước khi gửi!';

/** Whether the employee left before today. One edition treats such resignations like any other. */
const isOver = ofEdition<(entry: Entry) => boolean>(
  { [zephApp]: () => false },
  (entry) => isResigned(entry) && !!entry.fromDate && entry.fromDate < todayText(),
);

/**
 * With `isUseDetailReason`, the detailed reason replaces the other. An employee who had already resigned keeps the
 * other until a detailed one is chosen.
 */
const reasonOf = ({ entry, known, settings }: Omit<Facts, 'letters'>) =>
  settings.isUseDetailReason && (entry.detailReasonId || resignsNow({ entry, known }))
    ? entry.detailReasonId
    : entry.reasonId;

const dayOf = (day: string) => (day ? Number(day.replaceAll('-', '')) : '');

/** The form of the list of all employees. */
export const ofManager: FormKind = {
  name: 'EMPLOYEE_EDIT',
  address: 'city',
  note: 'notes',
  lettersPickedAs: inSeconds,
  isFull: true,
  beginsToday: true,
  checks: [
    refusing(
      'Email không được nhập khoảng trắng!',
      'email',
      (facts) => isNew('email', facts) && /\s/.test(facts.entry.email ?? ''),
    ),
    refusing(
      'Email không đúng định dạng !',
      'email',
      (facts) => isNew('email', facts) && !facts.entry.email?.includes('@'),
    ),
    refusing(
      'Số điện thoại không đúng định dạng',
      'mobile',
      (facts) => isNew('mobile', facts) && !isPhone(facts.entry.mobile),
    ),
    refusing('Vui lòng khoá tài khoản trước khi gửi!', 'status', ({ entry }) => isOver(entry) && isOn(entry.status)),
    refusing(noReason, 'reasonId', (facts) => isOver(facts.entry) && lacksReason(facts)),
    refusing(
      'Vui lòng mở khoá tài khoản trước khi gửi!',
      'status',
      // An employee may have no account.
      ({ entry }) => !isResigned(entry) && isValid(entry.status) && isOn(entry.status, 0),
    ),
    refusing(
      'Bạn chưa chụp hình đơn xin nghỉ việc của nhân viên!',
      'letters',
      (facts) => lacksLetter(facts) && !isOn(facts.entry.isUncheckImage),
    ),
    refusing(
      noReason,
      'reasonId',
      (facts) => facts.settings.isShowResign && isResigned(facts.entry) && lacksReason(facts),
    ),
    agrees('Chú ý', 'Bạn chắc chắn muốn lưu thay đổi?'),
  ],
  isRequest: ({ isShowResign }) => isShowResign,
  mayEndThere: true,
  dayOf,
  dayInNotice: dayOf,
  updateOf: ({ entry, ...facts }) => ({
    ...personOf(entry),
    city: entry.city ?? '',
    photo: entry.photo,
    workingStatusName: entry.workingStatusId,
    fromDate: isPermanent(entry) ? '' : dayOf(entry.fromDate),
    toDate: isPermanent(entry) || isResigned(entry) ? '' : dayOf(entry.toDate),
    reasonId: (isResigned(entry) && reasonOf({ entry, ...facts })) || null,
  }),
};
