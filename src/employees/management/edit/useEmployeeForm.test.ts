import { act, renderHook, waitFor } from '@testing-library/react-native';
import { dayjs } from '@/core/format/dates';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { alertError, confirm, MessageInfo } from '@/core/overlay/dialogs';
import { useAppState } from '@/core/state/store';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import type { ManagedEmployee } from '@/storage/employee/Employee';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosOf } from '@/storage/photos/photoReads';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import type { Entry, FormKind } from './entry';
import { ofGroups } from './ofGroups';
import { ofManager } from './ofManager';
import { useEmployeeForm } from './useEmployeeForm';

jest.mock('@/core/navigation/leaving');
jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/state/store');
jest.mock('@/storage/send/photoFiles');

const employee = {
  employeeId: 7,
  employeeCode: 'QL7',
  status: 1,
  ...{ workingStatusId: 2, workingStatusName: 'Nhân viên chính thức' },
} as ManagedEmployee;
const resigned = { Id: 3, itemName: 'Nghỉ việc' };

const addresses = { request: 'update/employeeresign', mail: 'sendmailresign', update: 'update/employeemaintant' };
type Sent = keyof typeof addresses;
const accepted = { statusId: 200, messager: 'Đã lưu' };
const refused = { statusId: 400, messager: 'Sai ngày' };
const lost = {};
let answers: Partial<Record<Sent, object>>;
let sent: Sent[];
/** The resignation requests on the server; undefined when it cannot be reached. */
let recorded: object[] | undefined;

beforeEach(async () => {
  jest.clearAllMocks();
  eraseDatabases();
  await UpGradeDB();
  jest.mocked(confirm).mockResolvedValue(true);
  jest.mocked(useLeaving).mockReturnValue(() => undefined);
  const kpiinfo = { reportItem: '{"isShowResign":1,"isCheckResignImage":1}' };
  jest.mocked(useAppState).mockImplementation((select) => select({ userinfo: {}, kpiinfo } as never));
  const letter = newPhoto({ shop: { shopId: 0 }, day: null, reportId: 0, photoType: 'LEAVE_JOB', guid: 'QL7' });
  await InsertPhotosItem({ ...letter, photoPath: 'file://Photo/a.jpg' });
  sent = [];
  recorded = [];
  answers = { request: { ...accepted, data: [{ id: 5 }] } };
  globalThis.fetch = async (address) => {
    const name = (Object.keys(addresses) as Sent[]).find((one) => String(address).includes(addresses[one]));
    if (name) sent.push(name);
    const data = String(address).includes('employee/employeeresigns') ? recorded : [];
    if (!data || (name && answers[name] === lost)) throw new TypeError('Failed to fetch');
    if (data.length) return new Response(JSON.stringify({ statusId: 200, data }));
    return new Response(JSON.stringify((name && answers[name]) ?? accepted));
  };
});

async function resign(kind: FormKind, changes: Partial<Entry> = {}) {
  const screen = { navigation: {}, route: { name: '', params: { employee } } } as never as ScreenProps<{
    employee: ManagedEmployee;
  }>;
  const { result } = await renderHook(() => useEmployeeForm(kind, screen));
  await waitFor(() => expect(result.current.letters.value).toHaveLength(1));
  const save = () => act(() => result.current.save());
  await act(async () => result.current.choose(resigned));
  await act(async () => result.current.edit({ reasonId: 2, ...changes }));
  await save();
  return { save, form: () => result.current };
}

const exists = { request: { ...accepted, data: [] } };
const withoutMail = { request: { statusId: 500, messager: 'Không gửi được mail', data: [{ id: 5 }] } };

test.each<[string, FormKind, Partial<Entry>, typeof answers, Sent[]]>([
  ['alone', ofManager, {}, {}, ['request', 'mail']],
  ['with a locked account', ofManager, { status: 0 }, {}, ['request', 'mail', 'update']],
  ['that the server knows already', ofManager, { status: 0 }, exists, ['request', 'update']],
  ['whose mail has failed', ofManager, {}, withoutMail, ['request', 'mail']],
  ['that is refused', ofManager, { status: 0 }, { request: refused }, ['request']],
  ['in the list by groups', ofGroups, {}, {}, ['request', 'mail', 'update']],
  ['that is refused there', ofGroups, {}, { request: refused }, ['request']],
])('a resignation %s', async (_, kind, changes, replies, expected) => {
  answers = { ...answers, ...replies };
  await resign(kind, changes);
  expect(sent).toEqual(expected);
  const isRefused = expected.length === 1;
  expect(await photosOf({ photoType: 'LEAVE_JOB', unsent: 'record' })).toHaveLength(isRefused ? 1 : 0);
});

test.each([
  ['has arrived', 1, 1, ['request', 'mail']],
  ['has arrived, which shows later only', undefined, 1, ['request', 'mail']],
  ['has not', 0, 0, ['request', 'request', 'mail']],
] as const)('a resignation whose answer is lost, and that %s', async (_, first, second, expected) => {
  jest.spyOn(console, 'log').mockReturnValue();
  const request = { id: 5, employeeId: 7, confirm: 1, fromDate: dayjs().format('YYYYMMDD'), photo: 'a.jpg' };
  const found = (count: number | undefined) => (count === undefined ? undefined : Array(count).fill(request));
  recorded = found(first);
  answers.request = lost;
  const { save } = await resign(ofManager);
  expect(await photosOf({ photoType: 'LEAVE_JOB', unsent: 'record' })).toHaveLength(first ? 0 : 1);
  recorded = found(second);
  answers.request = { ...accepted, data: [{ id: 5 }] };
  if (!first) await save();
  expect(sent).toEqual(expected);
  expect(await photosOf({ photoType: 'LEAVE_JOB', unsent: 'record' })).toEqual([]);
});

test('a resignation that arrived without an answer is not recorded once more for another day', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  recorded = undefined;
  answers.request = lost;
  const { save, form } = await resign(ofManager);
  const [day, other] = [0, 3].map((days) => dayjs().add(days, 'day').format('YYYY-MM-DD'));
  recorded = [{ id: 5, employeeId: 7, confirm: 1, fromDate: day }];
  await act(async () => form().edit({ fromDate: other }));
  await save();
  expect(sent).toEqual(['request', 'mail', 'update']);
  expect(MessageInfo).toHaveBeenCalledWith(`Hệ thống đã có: Nghỉ việc từ ${dayjs().format('DD/MM/YYYY')}`);
});

test('if the update fails after a recorded resignation, only the update is sent again', async () => {
  answers.update = refused;
  const { save, form } = await resign(ofManager, { status: 0 });
  expect(alertError).toHaveBeenCalledWith('Sai ngày');
  expect([form().entry.status, form().needsLetters]).toEqual([0, false]);
  answers = {};
  await save();
  expect(sent).toEqual(['request', 'mail', 'update', 'update']);
  expect(form().entry).toMatchObject({ status: 0, workingStatusId: 3 });
});

test('letters that the form does not show are not sent', async () => {
  jest.mocked(useAppState).mockImplementation((select) => select({ userinfo: {}, kpiinfo: {} } as never));
  await resign(ofGroups);
  expect(sent).toEqual(['request', 'mail', 'update']);
  expect(await photosOf({ photoType: 'LEAVE_JOB', unsent: 'record' })).toHaveLength(1);
});
