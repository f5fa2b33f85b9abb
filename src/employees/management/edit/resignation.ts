import { dayjs } from '@/core/format/dates';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { alertError, MessageInfo } from '@/core/overlay/dialogs';
import type { Employee as SignedIn } from '@/core/session/record';
import type { PhotoInfo } from '@/core/state/types';
import { Employee, type ResignRequest } from '@/storage/employee/Employee';
import { withoutNamed } from '@/storage/send/namedPhotos';
import { sendNewForm } from '@/storage/send/sendNew';
import { dayIn, shownDay } from '../../parts/days';
import { letterEntries } from '../../parts/letters';
import { mailDepartments } from '../../parts/resignationMail';
import type { Entry, FormKind } from './entry';

interface Facts {
  entry: Entry;
  letters: PhotoInfo[];
  user: Partial<SignedIn>;
  kind: FormKind;
}

const nameOf = (day: string) => `Nghỉ việc từ ${shownDay(day)}`;

/**
 * Records an employee's resignation with the letters. Returns the day that the server has, which may come from an
 * earlier send without an answer; undefined if the resignation was not recorded.
 */
export async function recordResignation({ entry, letters, user, kind }: Facts): Promise<string | undefined> {
  const { employeeId } = entry;
  let saved: ResignRequest | undefined;
  let isMailMissing = false;
  const answer = await sendNewForm({
    name: `RESIGNATION ${employeeId}`,
    item: entry.fromDate,
    nameOf,
    isOnly: true,
    find: async (days) => {
      const requests = await Employee.getResignInfo('EmployeeConfirm');
      return days.map((day) => {
        const isIt = (one: ResignRequest) => one.employeeId === employeeId && dayIn(one.fromDate) === day;
        const found = requests.find((one) => isOn(one.confirm) && isIt(one));
        saved ??= found;
        return found ? [nameOf(day)] : [];
      });
    },
    send: async () => {
      const sent = await Employee.sendEmployeeResigns(requestOf(entry, letters, user, kind), {
        notifyNote: 'CONFIRM',
        group: user.groupType || 'SUP',
        userId: employeeId,
        photos: letters,
      });
      ({ saved, isMailMissing } = sent);
      return sent;
    },
  });
  if (!answer) return undefined;
  if (!answer.isAccepted || isMailMissing) alertError(answer.text);
  else if (answer.isFound) MessageInfo(answer.text);
  else if (!saved) MessageInfo('Thông tin cập nhật nghỉ việc đã tồn tại');
  if (!answer.isAccepted) return undefined;
  // Letters that the server's request names count as sent.
  if (answer.isFound) await withoutNamed(letters, saved);
  if (saved) await mailDepartments(saved.id);
  return answer.isFound && saved ? dayIn(saved.fromDate) : entry.fromDate;
}

function requestOf(
  { employeeId, lastName, fisrtName, fromDate, notes, reasonId, workingStatusId }: Entry,
  letters: PhotoInfo[],
  { employeeName }: Partial<SignedIn>,
  { dayOf, dayInNotice }: FormKind,
): Partial<ResignRequest> {
  return {
    id: 0,
    employeeId,
    workingStatus: workingStatusId,
    fromDate: dayOf(fromDate),
    notes: notes ?? '',
    reasonId,
    photo: JSON.stringify(letterEntries(letters)),
    confirm: 1,
    isDelete: 0,
    notifyContent: phrase`Quản lí ${employeeName} đã cho nhân viên ${lastName} ${fisrtName} nghỉ việc vào ngày ${dayInNotice(fromDate)} lúc ${dayjs().format('HH:mm')}.`,
  };
}
