import { keyValue } from '@/platform/keyValue';
import { masterLists } from './masterLists';

test('the choices for days are kept once there are some', async () => {
  const shifts = [{ ShiftCode: 'S', ShiftName: 'Sáng' }];
  const replies = [{}, { shifts: [], reasons: [] }, { shifts }];
  await keyValue.clear();
  globalThis.fetch = async () => new Response(JSON.stringify({ statusId: 200, data: replies.shift() }));
  const heard = [];
  for (let times = 0; times < 4; times++) heard.push(await masterLists());
  expect(heard).toEqual([undefined, undefined, { shifts, reasons: [] }, { shifts, reasons: [] }]);
});
