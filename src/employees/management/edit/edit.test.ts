import { dayjs } from '@/core/format/dates';
import type { ManagedEmployee } from '@/storage/employee/Employee';
import { settingsIn } from '../settings';
import { type Entry, entryOf, type FormKind, withStatus } from './entry';
import { ofGroups } from './ofGroups';
import { ofManager } from './ofManager';

const [today, yesterday] = [0, 1].map((ago) => dayjs().subtract(ago, 'day').format('YYYY-MM-DD')) as [string, string];
const statuses = [
  { Id: 1, itemName: 'Thử việc' },
  { Id: 2, itemName: 'Nhân viên chính thức' },
  { Id: 3, itemName: 'Nghỉ việc' },
] as const;
const [trial, permanent, resigned] = statuses;

const onTrial = {
  employeeId: 7,
  lastName: 'Hồ',
  fisrtName: 'Gia Khánh',
  mobile: '0912 345 678',
  email: null,
  photo: '/uploaded/20270101/a.jpg',
  status: 1,
  // This list has the name of the status, but not its id.
  workingStatusName: 'Thử việc',
  workingStatusList: JSON.stringify(statuses),
  workingStatusReason: '[{"ReasonId":2}]',
  fromDate: '2027-01-05T00:00:00',
  toDate: 20270305,
} as unknown as ManagedEmployee;
const known = entryOf(onTrial);
const all = settingsIn({ isShowResign: 1, isCheckResignImage: 1, isUseDetailReason: 1 });

async function refused(kind: FormKind, changes: Partial<Entry>, letters = 0, settings = all, before = known) {
  // The last check is the question to the user.
  for (const check of kind.checks.slice(0, -1)) {
    const stop = check && (await check({ entry: { ...before, ...changes }, known: before, settings, letters }));
    if (stop) return stop.at?.field;
  }
}
const resigns = (fromDate = today) => ({ ...withStatus(resigned, known, ofManager), fromDate });
const gone = { ...known, ...resigns(yesterday), status: 0, reasonId: 2 };

test.each<[string, Partial<Entry>, number, string | undefined]>([
  ['no e-mail as before', { lastName: 'Hà' }, 0, undefined],
  ['an e-mail with a blank', { email: 'a @b' }, 0, 'email'],
  ['an e-mail without its sign', { email: 'ab' }, 0, 'email'],
  ['half a phone number', { mobile: '0912' }, 0, 'mobile'],
  ['a locked account', { status: 0 }, 0, 'status'],
  ['a resignation without a letter', resigns(), 0, 'letters'],
  ['a resignation without a reason', resigns(), 1, 'reasonId'],
  ['a resignation', { ...resigns(), reasonId: 2 }, 1, undefined],
  ['one without a letter where none is needed', { ...resigns(), reasonId: 2, isUncheckImage: 1 }, 0, undefined],
  ['one of yesterday with an open account', { ...resigns(yesterday), reasonId: 2 }, 1, 'status'],
  ['one of yesterday', { ...resigns(yesterday), reasonId: 2, status: 0 }, 1, undefined],
])('the list of all employees: %s', async (_, changes, letters, field) =>
  expect(await refused(ofManager, changes, letters)).toBe(field),
);

test('an employee who has already resigned can be corrected without another letter', async () => {
  for (const kind of [ofManager, ofGroups]) {
    expect(await refused(kind, { mobile: '0987654321' }, 0, all, gone)).toBeUndefined();
  }
});

test.each<[string, Partial<Entry>, number, string | undefined]>([
  ['a text that is none of its kind', { email: 'ab', mobile: '1' }, 0, undefined],
  ['a status without an end', { toDate: '' }, 0, 'fromDate'],
  ['a resignation without a letter', resigns(), 0, 'letters'],
  ['a resignation without a reason', resigns(), 1, 'reasonId'],
  ['another reason in ten letters', { ...resigns(), reasonId: 100, noteResign: '0123456789' }, 1, 'noteResign'],
  ['another reason in eleven', { ...resigns(), reasonId: 100, noteResign: '0123456789!' }, 1, undefined],
])('the list by groups: %s', async (_, changes, letters, field) =>
  expect(await refused(ofGroups, changes, letters)).toBe(field),
);

test('the list by groups asks for neither a letter nor a reason without isShowResign', async () => {
  expect(await refused(ofGroups, resigns(), 0, settingsIn(null))).toBeUndefined();
});

test('another status gets a new period, and the original status gets its own back', () => {
  const periodOf = (kind: FormKind, status: (typeof statuses)[number]) => {
    const { fromDate, toDate } = withStatus(status, known, kind);
    return [fromDate, toDate];
  };
  const own = ['2027-01-05', '2027-03-05'];
  expect(statuses.map((status) => periodOf(ofManager, status))).toEqual([own, ['', ''], [today, '']]);
  expect(statuses.map((status) => periodOf(ofGroups, status))).toEqual([own, ['', ''], [today, '']]);
  const { fromDate, toDate } = withStatus(trial, gone, ofManager);
  expect([fromDate, toDate]).toEqual([today, today]);
  // Some servers write ids as texts.
  expect(withStatus({ ...resigned, Id: '3' as never }, known, ofGroups).fromDate).toBe(today);
});

test('a corrected number changes neither the period nor the photo', () => {
  const person = { fullName: 'Hồ Gia Khánh', mobile: '0912345678', email: '', photo: onTrial.photo };
  expect(ofManager.updateOf({ entry: known, known, settings: all })).toMatchObject({
    ...person,
    workingStatusName: 1,
    fromDate: 20270105,
    toDate: 20270305,
    reasonId: null,
  });
  expect(ofGroups.updateOf({ entry: known, known, settings: all })).toMatchObject({
    ...person,
    workingStatusId: 1,
    workingStatusName: 'Thử việc',
    fromDate: '20270105',
    toDate: '20270305',
  });
});

test('a 0 for the status or its period, and a missing account, do not change an employee', async () => {
  const employee = entryOf({ ...onTrial, workingStatusId: 0, fromDate: 0, toDate: 0, status: null });
  expect(await refused(ofManager, { mobile: '0987654321' }, 0, all, employee)).toBeUndefined();
  const sent = { workingStatusName: 1, fromDate: '', toDate: '', status: null };
  expect(ofManager.updateOf({ entry: employee, known: employee, settings: all })).toMatchObject(sent);
});

test('the new status decides which dates and which reason are sent', () => {
  const sent = (changes: Partial<Entry>, before = known) => {
    const facts = { entry: { ...before, ...changes }, known: before, settings: all };
    const { fromDate, toDate, reasonId } = ofManager.updateOf(facts);
    return [fromDate, toDate, reasonId];
  };
  expect(sent(withStatus(permanent, gone, ofManager))).toEqual(['', '', null]);
  // The detailed reason replaces the other, even if none is chosen.
  expect(sent({ ...resigns('2027-02-01'), reasonId: 2 })).toEqual([20270201, '', null]);
  expect(sent({ ...resigns('2027-02-01'), reasonId: 2, detailReasonId: 5 })).toEqual([20270201, '', 5]);
  // An employee who had already resigned keeps the reason until a detailed one is chosen.
  const before = { ...gone, fromDate: '2027-02-01' };
  expect(sent({ mobile: '0987654321' }, before)).toEqual([20270201, '', 2]);
  expect(sent({ detailReasonId: 5 }, before)).toEqual([20270201, '', 5]);
});
