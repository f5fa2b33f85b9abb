import { confirm } from '@/core/overlay/dialogs';
import { stillToSend } from './arrived';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

test.each<[asked: string | undefined, again: boolean, listed: string[] | undefined, left: string[] | undefined]>([
  ['A, C', false, ['x', 'A', 'C'], ['B']],
  ['A, C', true, ['x', 'A', 'C'], ['A', 'B', 'C']],
  // One B is that of an earlier send.
  [undefined, false, ['B'], ['A', 'B', 'C']],
  ['B', false, ['B', 'B'], ['A', 'C']],
  [undefined, false, undefined, undefined],
])('asks about %s; answered %s, of %j listed %j still goes', async (asked, again, listed, left) => {
  jest.mocked(confirm).mockReset().mockResolvedValue(again);
  const isSame = (one: string, item: string) => one === item;
  const items = ['A', 'B', 'C'];
  expect(await stillToSend({ items, accepted: ['B'], listed, isSame, nameOf: (item) => item })).toEqual(left);
  expect(jest.mocked(confirm).mock.calls.map(([, text]) => /: (.*?)\./.exec(text)?.[1])).toEqual(asked ? [asked] : []);
});
