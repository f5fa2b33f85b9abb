import { keyValue } from '@/platform/keyValue';
import { masterLists, masterListsNow } from './masterLists';

test('the choices for days are those of the latest answer that had some', async () => {
  const lists = (ShiftCode: string) => ({ shifts: [{ ShiftCode, ShiftName: 'Sáng' }], reasons: [] });
  const replies = [{}, { shifts: [], reasons: [] }, { shifts: lists('S').shifts }, {}, lists('N')];
  await keyValue.clear();
  globalThis.fetch = async () => new Response(JSON.stringify({ statusId: 200, data: replies.shift() }));
  const heard = [];
  while (replies.length) heard.push(await masterLists());
  expect(heard).toEqual([undefined, undefined, lists('S'), lists('S'), lists('N')]);
});

test('saved choices are returned at once, without an answer of the server', async () => {
  const lists = { shifts: [{ ShiftCode: 'S', ShiftName: 'Sáng' }], reasons: [] };
  await keyValue.clear();
  globalThis.fetch = async () => new Response(JSON.stringify({ statusId: 200, data: lists }));
  expect(await masterListsNow()).toEqual(lists);
  globalThis.fetch = () => new Promise(() => undefined);
  expect(await masterListsNow()).toEqual(lists);
});
