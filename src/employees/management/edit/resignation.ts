import { dayjs } from '@/core/format/dates';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { alertError, MessageInfo } from '@/core/overlay/dialogs';
import type { Employee as SignedIn } from '@/core/session/record';
import type { PhotoInfo } from '@/core/state/types';
import { Employee, type ResignRequest } from '@/storage/employee/Employee';
import { withoutNamed } from '@/storage/issues/namedPhotos';
import { dayIn } from '../../parts/days';
import { letterEntries } from '../../parts/letters';
import { mailDepartments } from '../../parts/resignationMail';
import type { Entry, FormKind } from './entry';

/** What the server has of it; `letters` that it names belong to it. */
async function recorded({ employeeId, fromDate }: Entry, letters: PhotoInfo[]) {
  const requests = await Employee.getResignInfo('EmployeeConfirm');
  const request = requests.find(
    (one) => one.employeeId === employeeId && isOn(one.confirm) && dayIn(one.fromDate) === fromDate,
  );
  if (request) await withoutNamed(letters, request);
  return request;
}

interface Facts {
  entry: Entry;
  letters: PhotoInfo[];
  user: Partial<SignedIn>;
  kind: FormKind;
  /** It has been on its way: the server may have it all the same. */
  isTried?: boolean;
}

/** Records that an employee leaves, with his letters; answers whether the server knows it. */
export async function recordResignation({ entry, letters, user, kind, isTried }: Facts): Promise<boolean> {
  // Without a look at the list it would be entered twice.
  let saved = isTried ? await recorded(entry, letters) : undefined;
  if (!saved) {
    const { employeeId } = entry;
    const answer = await Employee.sendEmployeeResigns(requestOf(entry, letters, user, kind), {
      notifyNote: 'CONFIRM',
      group: user.groupType || 'SUP',
      userId: employeeId,
      photos: letters,
    });
    saved = answer.isLost ? await recorded(entry, letters).catch(() => undefined) : answer.saved;
    const isKnown = answer.isAccepted || !!saved;
    if (!isKnown || answer.isMailMissing) alertError(answer.text);
    else if (!saved) MessageInfo('Thông tin cập nhật nghỉ việc đã tồn tại');
    if (!isKnown) return false;
  }
  if (saved) await mailDepartments(saved.id);
  return true;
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
