/*
 * Checks how the employee requests turn a server reply into an answer, a loaded value or an error.
 * Each test sets a fake `fetch` through `answers`, then calls the real request code. The leave
 * test also runs against a fake SQLite database, since the fate of the letters' photos depends on
 * the same answer.
 */
import { WARNING_CONNECT_SERVER } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '../database';
import { newPhoto } from '../photos/newPhoto';
import { photosOf } from '../photos/photoReads';
import { InsertPhotosItem } from '../photos/photoWrites';
import { Employee, GetEmployeeDetails, getProfileEmployee } from './Employee';
import { EmployeeAPI } from './EmployeeAPI';

// `goWith` starts `PostFile` without waiting for it, after accepted and lost answers alike. With
// the module mocked, no file sending outlives its test or uses its `fetch`.
jest.mock('../send/photoFiles');

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
});

/**
 * No reply means that `fetch` itself rejects, as it does without a network. Otherwise the HTTP
 * status is 200 and only `statusId` in the body tells success from refusal. The response is built
 * at each call because a body can be read only once.
 */
const answers = (reply: object | undefined) => {
  globalThis.fetch = async () => {
    if (!reply) throw new TypeError('Failed to fetch');
    return new Response(JSON.stringify(reply));
  };
};

// The last column counts the unsent letters of QL1 afterwards. Status 500 with "mail" in the text
// counts as accepted; either sign alone does not, as the two refusals show. A refusal's own text
// gives way to a fixed one, while a lost send keeps its text. `Id` and `id` must both arrive as
// `id`.
test.each([
  ['taken', { statusId: 200, messager: 'Đã gửi', data: [{ Id: 7 }] }, true, 'Đã gửi', 0],
  ['taken without its mail', { statusId: 500, messager: 'Không gửi được mail', data: [{ id: 7 }] }, true, /mail/, 0],
  ['refused', { statusId: 500, messager: 'Sai ngày' }, false, 'lỗi kết nối', 1],
  ['refused for an address', { statusId: 400, messager: 'Thiếu mail' }, false, 'lỗi kết nối', 1],
  ['lost', undefined, false, WARNING_CONNECT_SERVER, 1],
])('leave that is %s', async (_, reply, isAccepted, text, free) => {
  const lettersOf = (guid: string) => photosOf({ guid, unsent: 'record' });
  const shop = { shopId: 0, shopCode: '0' };
  for (const guid of ['QL1', 'QL2']) {
    const photo = newPhoto({ shop, day: null, reportId: 0, photoType: 'LEAVE_JOB', guid });
    await InsertPhotosItem({ ...photo, photoPath: `file://Photo/${guid}.jpg` });
  }
  answers(reply);
  // Read before the send, because exactly the photos handed over are marked, whatever else is
  // unsent by then.
  const photos = await lettersOf('QL1');
  const answer = await Employee.sendEmployeeResigns({ reasonId: 1 }, { notifyNote: 'SEND', group: 'pg', photos });
  expect(answer).toMatchObject({ isAccepted, text: expect.stringMatching(text), isLost: !reply });
  expect(answer.saved?.id).toBe(isAccepted ? 7 : undefined);
  // The letters of another employee stay unsent.
  const left = await Promise.all(['QL1', 'QL2'].map(lettersOf));
  expect(left.map(({ length }) => length)).toEqual([free, 1]);
});

test.each([
  ['beside the data', { data: [], table1: [{ workingStatusId: 2 }] }],
  ['in the data', { data: { table1: [{ workingStatusId: 2 }] } }],
])('the working status is found %s', async (_, reply) => {
  answers({ statusId: 200, ...reply });
  expect(await getProfileEmployee(1)).toEqual({ workingStatusId: 2 });
});

// The page finds a part by its index, so the null must become an empty object at index 0 and leave
// `detail` at index 1.
test('a part that an employee lacks does not move the others', async () => {
  answers({ statusId: 200, data: [null, { detail: '[]' }] });
  expect(await GetEmployeeDetails({ employeeId: 1 })).toEqual([{}, { detail: '[]' }]);
});

const table = [{ fullName: 'Hà' }];
const whole = { record: table[0], groups: [], configResign: {}, configMaternity: {} };

// Missing groups and settings count as empty, but a missing record or broken JSON makes the whole
// profile undefined, which `ask` turns into an error. Settings come as a JSON list, of which the
// first item is used: `[{"a":1}]` gives `{ a: 1 }`.
test.each([
  ['with nothing but the record', { table }, whole],
  ['with its settings', { table, table2: [{ configResign: '[{"a":1}]' }] }, { ...whole, configResign: { a: 1 } }],
  ['without a record', { table: [] }, undefined],
  ['with groups that cannot be read', { table, table1: [{ masterList: '[{' }] }, undefined],
])('a profile %s', async (_, data, expected) => {
  answers({ statusId: 200, messager: 'Thành công', data });
  const profile = await EmployeeAPI.getDataEmployeeInfo().catch(({ message }) => message);
  expect(profile).toEqual(expected ?? WARNING_CONNECT_SERVER);
});
