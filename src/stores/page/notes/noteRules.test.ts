import { type Answer, faultOfNote, faultOfOvertime, type NoteKind, noteOf } from './noteRules';

const answer = (more: Partial<Answer>): Answer => ({ text: null, extra: '', ...more });
const option = (id: number, name: string, ref_Code: string | null = null) => ({ id, code: String(id), name, ref_Code });
const closed = option(1, 'Cửa hàng đóng cửa');
const other = option(100, 'Lý do khác');
const [nine, ten] = ['123456789', '1234567890'];

test.each<[NoteKind, Partial<Answer>, boolean, string | undefined]>([
  ['NOTE', { text: nine }, false, 'Ghi chú'],
  ['NOTE', { text: ten }, false, undefined],
  ['NOTE', {}, true, undefined],
  ['SHOPNOTE', {}, false, undefined],
  ['KTC', { extra: ten }, false, 'Chú ý'],
  ['KTC', { option: closed }, false, undefined],
  ['NOTEREPORT', { option: other }, false, 'Lý do'],
  ['NOTEREPORT', { option: other, text: ten }, false, undefined],
])('%s with %j, voluntary: %s', (kind, given, isVoluntary, title) => {
  expect(faultOfNote(kind, answer(given), { isVoluntary, hasReasons: true })?.title).toBe(title);
});

test.each([
  ['Hết hàng', undefined],
  [' ', 'Lý do'],
])('if the server has no reasons, the text "%s" is checked alone', (extra, title) => {
  expect(faultOfNote('KTC', answer({ extra }), { isVoluntary: false, hasReasons: false })?.title).toBe(title);
});

test.each([
  [{ option: closed }, 'Cửa hàng đóng cửa'],
  [{ option: closed, extra: 'mai mở' }, 'Cửa hàng đóng cửa, mai mở'],
  [{ option: other, text: ten, extra: 'cũ' }, ten],
  [{}, ''],
])('%j is noted as "%s"', (given, note) => expect(noteOf(answer(given))).toBe(note));

const hours = (count: string) => ({ option: option(1, `${count} giờ`, count), text: ten });

test.each([
  [{}, undefined, 'Bạn chưa chọn thời gian tăng ca!'],
  [{ ...hours('1'), text: null }, undefined, 'Bạn chưa nhập lý do!'],
  [{ ...hours('1'), text: nine }, undefined, 'Lý do tối thiểu 10 kí tự!'],
  [hours('9'), undefined, undefined],
  [hours('1'), { totalOT: 3, limitOT: 4 }, 'Giờ tăng ca của bạn đã 4 giờ hoặc hơn'],
  [hours('1.5'), { totalOT: 2.9, limitOT: 4 }, undefined],
])('overtime %j with %j: %s', (given, summary, fault) => {
  expect(faultOfOvertime(answer(given), summary)?.text).toBe(fault);
});
