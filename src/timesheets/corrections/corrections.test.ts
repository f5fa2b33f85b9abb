/*
 * Checks the rules for correcting days without any screen: which proposals and decisions are
 * refused, what is sent, how days are grouped and how the countdown reads. Most cases start from
 * the one `day` below and spread changes over it. The checks run through `firstStop`, which yields
 * the refusal or undefined.
 */
import { firstStop } from '@/core/checks/checks';
import {
  type Decision,
  decisionChecks,
  type Entry,
  proposalChecks,
  proposalIn,
  proposalOf,
  withdrawalOf,
} from './changes';
import type { IssueDay } from './days';
import { itemsOf } from './itemsOf';
import { timeLeft } from './timeLeft';

/**
 * Only the code matters to `isOwn`: 5 asks for the employee's own words, 1 doesn't.
 */
const forgotten = { Code: 1, Reason: 'Quên' };
const own = { Code: 5, Reason: 'Lí do khác' };
/**
 * The cast allows a day with just the members used here. The missing texts are undefined, which
 * `proposalIn` treats like null.
 */
const day = { employeeId: 7, employeeName: 'Hà', workDate: '2027-01-05', tabId: 1, attendantId: 9 } as IssueDay;

// Spaces don't count towards the ten characters: the spaced-out text has 8 letters and is refused,
// while "máy hư hôm nay" has 11 and passes.
test.each<[Entry, RegExp | undefined]>([
  [{}, /^Chọn lí do/],
  [{ reason: forgotten }, undefined],
  [{ reason: own }, /^Nhập lí do khác trước/],
  [{ reason: own, ownReason: 'm á y h ư r ồ i' }, /ít nhất 10 kí tự, ngày 2027-01-05!!!$/],
  [{ reason: own, ownReason: 'máy hư hôm nay' }, undefined],
])('a proposal with %j is refused with %s', async (entry, refusal) => {
  const stop = await firstStop(proposalChecks, { day, proposal: proposalIn(day, entry) });
  if (refusal) expect(stop?.text).toMatch(refusal);
  else expect(stop).toBeUndefined();
});

// An empty note is refused in words that name the decision, a short one with the minimum. "đ ú n
// g" counts as 4 without its spaces, "đúng rồi" as 7.
test.each<[string, Decision, string | undefined]>([
  ['', 3, 'Nhập ghi chú khi đồng ý, ngày 2027-01-05!!!'],
  ['', 4, 'Nhập ghi chú khi từ chối, ngày 2027-01-05!!!'],
  ['đ ú n g', 3, 'Nhập ghi chú ít nhất 5 kí tự, ngày 2027-01-05!!!'],
  ['đúng rồi', 3, undefined],
])('a decision with the note "%s" is refused with %s', async (note, decision, refusal) => {
  expect((await firstStop(decisionChecks, { day, note, decision }))?.text).toBe(refusal);
});

test('the form of a day begins with what was last sent for it, and a cleared reason stays empty', () => {
  const sent = { ...day, subNote: 'Máy hư hôm qua', submitNote: 'Đã báo', shiftCode: 'S' };
  // An empty entry stands for a form nobody has touched, so each value must come from the day.
  const { change } = proposalOf(sent, proposalIn(sent, {}), []);
  expect(change).toMatchObject({ subNote: 'Máy hư hôm qua', note: 'Đã báo', shiftCode: 'S' });
  // The sent reason comes back as text only, so it also prefills the field for the employee's own
  // words.
  expect(proposalIn(sent, { reason: own }).ownReason).toBe('Máy hư hôm qua');
  expect(proposalIn(sent, { reason: null }).reason).toBeUndefined();
});

test('a proposal and its withdrawal notify the manager, and photos are sent with their server paths', () => {
  // The second photo has no path and must be left out of the evidence, which is why one entry is
  // expected below.
  const photos = [
    { photoDate: 20270106, photoPath: 'file://Photo/a.jpg' },
    { photoDate: 20270106, photoPath: null },
  ];
  const { change } = proposalOf(day, proposalIn(day, { reason: forgotten }), photos);
  const path = '/uploaded/20270106/a.jpg';
  expect(change).toMatchObject({ tabId: 1, statusId: 2, subNote: 'Quên' });
  expect(JSON.parse(change.evidence ?? '')).toEqual([{ photo: path, photoPath: path }]);
  expect(change.notify).toBe('Nhân viên Hà vừa gửi đề xuất chấm công ngày 2027-01-05 với lí do :  Quên');
  expect(withdrawalOf(day).change.notify).toBe('Nhân viên Hà vừa hủy đề xuất chấm công ngày 2027-01-05  ');
  // A missing name must not leave a double space in the sentence.
  expect(withdrawalOf({ ...day, employeeName: null }).change.notify).toMatch(/^Nhân viên vừa hủy/);
});

test('decided days show once their employee is opened', () => {
  // The second parameter of `map` is the index, so the days get the attendant ids 0, 1 and 2; the
  // first two belong to employee 7.
  const days = [7, 7, 8].map((employeeId, attendantId) => ({ ...day, employeeId, attendantId }));
  const shown = (status: 2 | 3, opened: number[]) =>
    itemsOf(days, status, opened).map((item) =>
      item.employee ? `of ${item.employee.employeeId}` : item.day.attendantId,
    );
  expect(shown(2, [])).toEqual(['of 7', 0, 1, 'of 8', 2]);
  // Under status 3 both heads remain, but only the opened employee 8 shows a day. Under status 2
  // the days show with nothing opened.
  expect(shown(3, [8])).toEqual(['of 7', 'of 8', 2]);
});

const hour = 3_600_000;
// Parts of a second are cut off, not rounded: 59,999 ms read as 59 seconds. Days appear only from
// 24 hours on, and for 0 or NaN there is no text.
test.each([
  [26 * hour, '1 ngày 02:00:00'],
  [24 * hour, '1 ngày 00:00:00'],
  [24 * hour - 60_000, '23:59:00'],
  [59_999, '00:00:59'],
  [0, undefined],
  [Number.NaN, undefined],
])('%d ms before a deadline the clock says %s', (left, text) => expect(timeLeft(left)).toBe(text));
