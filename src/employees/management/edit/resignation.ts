import { dayjs } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { alertError, MessageInfo } from '@/core/overlay/dialogs';
import type { Employee as SignedIn } from '@/core/session/record';
import type { PhotoInfo } from '@/core/state/types';
import { Employee } from '@/storage/employee/Employee';
import { letterEntries } from '../../parts/letters';
import { mailDepartments } from '../../parts/resignationMail';
import type { Entry, FormKind } from './entry';

/** Records that an employee leaves, with his letters; answers whether the server knows it. */
export async function recordResignation(
  entry: Entry,
  letters: PhotoInfo[],
  { employeeName, groupType }: Partial<SignedIn>,
  { dayOf, dayInNotice }: FormKind,
): Promise<boolean> {
  const { employeeId, lastName, fisrtName, fromDate, notes, reasonId, workingStatusId } = entry;
  const request = {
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
  const { isAccepted, isMailMissing, text, saved } = await Employee.sendEmployeeResigns(request, {
    notifyNote: 'CONFIRM',
    group: groupType || 'SUP',
    userId: employeeId,
    photos: letters,
  });
  if (!isAccepted || isMailMissing) alertError(text);
  else if (!saved) MessageInfo('Thông tin cập nhật nghỉ việc đã tồn tại');
  if (isAccepted && saved) await mailDepartments(saved.id);
  return isAccepted;
}
