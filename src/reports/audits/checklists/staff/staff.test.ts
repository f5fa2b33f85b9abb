import { firstStop } from '@/core/checks/checks';
import { entryChecks, type StaffCategory, type StaffSettings, staffChecks, staffOf, withNew } from './staff';

const names = (count: number) =>
  JSON.stringify(Array.from({ length: count }, (_, id) => ({ name: 'Hà', phone: '0901234567', id })));
const tv = (quantityFSM?: number | null, named = 0): StaffCategory => ({
  id: 1,
  name: 'Tivi',
  quantityFSM,
  listEmployees: names(named),
});
const other: StaffCategory = { id: 2, name: 'Loa', quantityFSM: 1, listEmployees: names(1) };

test.each<[string, StaffCategory[], StaffSettings, refusal: string | undefined]>([
  ['nobody is counted', [tv(0, 2)], {}, 'Bạn chưa điền số lượng FSM cho bất kì ngành hàng nào!'],
  ['a category has no number', [tv(null), other], { isCheckEnoughFSMCate: 1 }, 'bạn chưa điền số lượng FSM!'],
  ['it has a 0', [tv(0), other], { isCheckEnoughFSMCate: '1' }, undefined],
  ['nobody is named', [tv(2)], { isCheckHaveInfo: 1 }, 'nhưng chưa nhập thông tin nhân viên!'],
  ['nobody has to be named', [tv(2)], {}, undefined],
  ['there are names without a number', [other, tv(0, 1)], {}, 'nhưng chưa nhập số lượng FSM!'],
  ['there are too few names', [tv(3, 2)], { isCheckEnoughFSM: 1 }, 'ít hơn'],
  ['there are too many', [tv(3, 4)], { isCheckEnoughFSM: 1 }, 'nhiều hơn'],
  ['a photo is missing', [other], { limitPhoto: '2' }, 'bạn phải chụp tối thiểu 2 tấm hình! (1/2)'],
])('the report on staff when %s', async (_, categories, settings, refusal) => {
  const stop = await firstStop(staffChecks, { categories, settings, photos: [{}] });
  expect(stop?.text).toEqual(refusal && expect.stringContaining(refusal));
});

test('a person who is typed but not added stops the report, and the refusal leads to their category', async () => {
  const begun = { 2: { name: 'Lê', phone: '' } };
  const stop = await firstStop(staffChecks, { categories: [tv(1, 1), other], begun, settings: {}, photos: [] });
  expect(stop).toMatchObject({ text: expect.stringContaining('Loa bạn chưa thêm'), at: { category: '2' } });
});

test('a new person gets the lowest free id', () => {
  const staff = staffOf(tv(1, 300)).filter(({ id }) => id !== 7);
  const more = withNew(withNew(staff, { name: 'An', phone: '' }), { name: 'Bình', phone: '' });
  expect(more.slice(-2).map(({ id }) => id)).toEqual([7, 300]);
});

test.each([
  ['', '', 'Tên không được để trống'],
  ['Hà', '', 'Số điện thoại không được để trống'],
  ['Hà', '12', 'Số điện thoại không đúng định dạng'],
])('"%s" with the number "%s" is refused', async (name, phone, text) =>
  expect((await firstStop(entryChecks, { name, phone }))?.text).toBe(text),
);
