import { agrees } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { type Facts, type FormKind, isPermanent, isResigned, lacksLetter, personOf, refusing } from './entry';

const needed = (what: string) => `Vui lòng ${what} trước khi cập nhật thông tin`;
const asksForReason = ({ settings, entry }: Facts) => settings.isShowResign && isResigned(entry);

/** The id of the reason "other", which needs a note. */
const another = 100;
const shortestDetail = 11;

const dayOf = (day: string) => day.replaceAll('-', '') || null;

/** The form of the list by groups. */
export const ofGroups: FormKind = {
  name: 'EMPLOYEE_GROUP',
  address: 'address',
  note: 'noteResign',
  longestPhone: 10,
  isFull: false,
  beginsToday: false,
  checks: [
    refusing(needed('bổ sung hình ảnh "Đơn xin nghỉ việc" của nhân viên'), 'letters', lacksLetter),
    refusing(
      needed('chọn "Nội dung nghỉ việc" của nhân viên'),
      'reasonId',
      (facts) => asksForReason(facts) && !facts.entry.reasonId,
    ),
    refusing(
      needed('nhập "Lí do" nghỉ việc chi tiết'),
      'noteResign',
      (facts) =>
        asksForReason(facts) &&
        isOn(facts.entry.reasonId, another) &&
        (facts.entry.noteResign ?? '').length < shortestDetail,
    ),
    ({ entry }) =>
      !isResigned(entry) &&
      !isPermanent(entry) &&
      (!entry.fromDate || !entry.toDate) && {
        title: 'Chú ý',
        text: needed(phrase`chọn thời gian Từ ngày - Đến ngày "${entry.workingStatusName}"`),
        at: { field: 'fromDate' },
      },
    agrees('Cập nhật dữ liệu', 'Bạn có muốn cập nhật các thay đổi không ?', 'Có', 'Không'),
  ],
  isRequest: () => true,
  mayEndThere: false,
  dayOf,
  dayInNotice: (day) => day,
  updateOf: ({ entry }) => ({
    ...personOf(entry),
    genderId: entry.genderId,
    address: entry.address ?? '',
    photo: entry.photo || null,
    workingStatusId: entry.workingStatusId,
    workingStatusName: entry.workingStatusName,
    fromDate: dayOf(entry.fromDate),
    toDate: dayOf(entry.toDate),
    reasonId: entry.reasonId,
    reasonName: entry.reasonName,
    noteResign: entry.noteResign,
  }),
};
