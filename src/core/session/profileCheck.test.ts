import { validData_EmployeeInfo } from './profileCheck';

const items = [
  { ref_Code: 'mobile', itemName: 'Số điện thoại' },
  { ref_Code: 'age', itemName: 'Tuổi' },
];
const missing = expect.stringMatching(/:\n- Số điện thoại\n$/);

test.each([
  ['nothing is missing, and 0 is a value', { mobile: '09', age: 0 }, items, [[200, null]]],
  ['a missing item may wait', { mobile: '', age: 1, requiredData: 0 }, items, [[200, missing]]],
  ['a missing item must be filled in now', { mobile: null, age: 1, requiredData: 1 }, items, [[500, missing]]],
  ['nothing is required', { mobile: '' }, [], []],
])('%s', async (_, employee, required, told) => {
  const reply = { statusId: 200, data: { table: [employee], table1: required } };
  global.fetch = jest.fn(async () => new Response(JSON.stringify(reply)));
  const done = jest.fn();
  await validData_EmployeeInfo(done);
  expect(done.mock.calls).toEqual(told);
});

test('a failed check does not call back', async () => {
  global.fetch = jest.fn(async () => new Response(JSON.stringify({ statusId: 401, data: null })));
  const done = jest.fn();
  await validData_EmployeeInfo(done);
  expect(done).not.toHaveBeenCalled();
});
