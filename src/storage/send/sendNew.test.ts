import { alertWarning, MessageInfo, optionConfirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { fakeNetwork } from '@/platform/network/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '../database';
import { query } from '../database/rows';
import { sendNew } from './sendNew';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

interface Line {
  product: string;
  count: number;
}
const tv = (count = 12): Line => ({ product: 'Tivi', count });
const fridge = (count = 3): Line => ({ product: 'Tủ', count });
const nameOf = ({ product, count }: Line) => `${product} (${count})`;

const buttons = { there: 'Đã có, không gửi lại', again: 'Gửi thêm', anyway: 'Gửi lại', back: 'Quay lại' };
type Choice = keyof typeof buttons;

/** What the server has. Undefined when it does not tell. */
let server: Line[] | undefined;
let canTell: boolean;
/** The names of the items in each send. */
let went: string[][];
const asked = jest.mocked(optionConfirm);

beforeEach(async () => {
  jest.clearAllMocks();
  eraseDatabases();
  await UpGradeDB();
  fakeNetwork.set({ connected: true, reachable: true });
  [server, went, canTell] = [[], [], true];
});

const answer = (becomes: 'accepted' | 'refused' | 'lost') => ({
  isAccepted: becomes === 'accepted',
  isLost: becomes === 'lost',
  text: becomes,
});

const like = (line: Line) => (server ?? []).filter(({ count }) => count === line.count).map(nameOf);

/** Presses "send" and returns the items that count as accepted. `choice` answers the questions, in order. */
async function press(
  items: Line[],
  becomes: Parameters<typeof answer>[0] = 'accepted',
  { choice = 'back', isOnly }: { choice?: Choice | Choice[]; isOnly?: true } = {},
) {
  const choices = [choice].flat();
  asked.mockImplementation((_, __, offered) => {
    const chosen = buttons[choices.shift() ?? 'back'];
    offered.find(({ text }) => text === chosen)?.action?.();
  });
  const sent = await sendNew<Line>({
    name: 'ORDER 5',
    items,
    id: ({ product }) => product,
    nameOf,
    find: canTell ? async (lines) => server && lines.map(like) : undefined,
    isOnly,
    send: async (lines) => {
      went.push(lines.map(nameOf));
      return lines.map(() => answer(becomes));
    },
  });
  return sent?.filter(({ isAccepted }) => isAccepted).map(({ item }) => nameOf(item));
}

test('what has not arrived goes again, without a question', async () => {
  expect(await press([tv(), fridge()], 'lost')).toEqual([]);
  expect(await press([tv(), fridge()])).toEqual(['Tivi (12)', 'Tủ (3)']);
  expect([went.length, asked.mock.calls.length]).toEqual([2, 0]);
  // The last send was answered, so an equal item is a new one.
  server = [tv(), fridge()];
  expect(await press([tv()])).toEqual(['Tivi (12)']);
  expect(asked).not.toHaveBeenCalled();
});

test.each<[choice: Choice, now: number, done: string[] | undefined, goes: string[] | undefined]>([
  ['there', 12, ['Tivi (12)', 'Tủ (3)'], ['Tủ (3)']],
  ['again', 12, ['Tivi (12)', 'Tủ (3)'], ['Tivi (12)', 'Tủ (3)']],
  ['back', 12, undefined, undefined],
  ['there', 10, ['Tủ (3)'], ['Tủ (3)']],
  ['again', 10, ['Tivi (10)', 'Tủ (3)'], ['Tivi (10)', 'Tủ (3)']],
])('something like it is listed; the user says "%s" with %i in the form', async (choice, now, done, goes) => {
  await press([tv()], 'lost');
  server = [tv()];
  expect(await press([tv(now), fridge()], 'accepted', { choice })).toEqual(done);
  expect(went[1]).toEqual(goes);
  expect(asked.mock.calls[0]?.[1]).toMatch(
    new RegExp(`Hệ thống đã có:\nTivi \\(12\\)\n\nSắp gửi:\nTivi \\(${now}\\)$`),
  );
  const isLeft = choice === 'there' && now === 10;
  expect(jest.mocked(alertWarning).mock.calls).toEqual(isLeft ? [[expect.stringContaining('\nTivi (10)\n')]] : []);
  // A user who has not decided is asked again.
  await press([tv(now)]);
  expect(asked).toHaveBeenCalledTimes(choice === 'back' || isLeft ? 2 : 1);
});

test.each(['Tivi', 'Tivi Tivi', 'Tivi TV'])('if "%s" may be either item, each is asked about', async (rows) => {
  await press([tv(), fridge(12)], 'lost');
  server = rows.split(' ').map((product) => ({ product, count: 12 }));
  expect(await press([tv(), fridge(12)], 'accepted', { choice: ['there', 'again'] })).toEqual(['Tivi (12)', 'Tủ (12)']);
  expect(went[1]).toEqual(['Tủ (12)']);
});

test('a second line of the same product, added after a lost answer, is asked about separately', async () => {
  await press([tv()], 'lost');
  server = [tv()];
  expect(await press([tv(), tv(5)], 'accepted', { choice: ['there', 'again'] })).toEqual(['Tivi (12)', 'Tivi (5)']);
  expect(went[1]).toEqual(['Tivi (5)']);
});

test('what is no longer in the form is told once, and the rest goes', async () => {
  await press([tv()], 'lost');
  server = [tv()];
  expect(await press([fridge()])).toEqual(['Tủ (3)']);
  await press([fridge()]);
  expect(jest.mocked(MessageInfo).mock.calls).toEqual([[expect.stringContaining('Hệ thống đã có:\nTivi (12)')]]);
  expect(asked).not.toHaveBeenCalled();
});

test.each<[what: string, isAble: boolean, choice: Choice, offered: number, sends: number]>([
  ['does not tell, nobody says that it is there', true, 'anyway', 2, 2],
  ['cannot tell, the user says what is there', false, 'there', 3, 1],
])('where the server %s', async (_, isAble, choice, offered, sends) => {
  [server, canTell] = [undefined, isAble];
  await press([tv()], 'lost');
  expect(await press([tv()])).toBeUndefined();
  expect(await press([tv()], 'accepted', { choice })).toEqual(['Tivi (12)']);
  expect([asked.mock.lastCall?.[2].length, went.length]).toEqual([offered, sends]);
});

test.each<[what: string, found: boolean, done: string[]]>([
  ['is looked for at once, and stands', true, ['Tivi (12)']],
  ['goes again once it is missing', false, []],
])('of what the server takes once, a lost one %s', async (_, isThere, done) => {
  server = isThere ? [tv()] : [];
  expect(await press([tv()], 'lost', { isOnly: true })).toEqual(done);
  if (!isThere) expect(await press([tv(10)], 'accepted', { isOnly: true })).toEqual(['Tivi (10)']);
  expect(asked).not.toHaveBeenCalled();
});

test('one that arrives late stands, whatever was entered since', async () => {
  await press([tv()], 'lost', { isOnly: true });
  server = [tv()];
  expect(await press([tv(10)], 'accepted', { isOnly: true })).toEqual(['Tivi (10)']);
  expect(went).toEqual([['Tivi (12)']]);
});

test('a refusal forgets its own try, not one before it without an answer', async () => {
  await press([tv()], 'lost');
  await press([tv(10)], 'refused');
  server = [tv(), tv(10)];
  await press([tv(10)]);
  expect(asked.mock.calls[0]?.[1]).toContain('Hệ thống đã có:\nTivi (12)\n\n');
});

test('who is asked about a send of another day reads when it was', async () => {
  jest.useFakeTimers({ now: new Date('2027-01-04T09:00:00'), advanceTimers: true });
  await press([tv()], 'lost');
  server = [tv()];
  await press([tv()]);
  jest.setSystemTime(new Date('2027-02-01T09:00:00'));
  await press([tv()]);
  jest.useRealTimers();
  expect(asked.mock.calls.map(([, text]) => text.split('\n')[0])).toEqual([
    'Lần gửi trước không có phản hồi.',
    'Lần gửi trước (04/01/2027) không có phản hồi.',
  ]);
});

test('from a full phone nothing goes that might then go twice', async () => {
  await query("CREATE TRIGGER full BEFORE INSERT ON drafts BEGIN SELECT RAISE(ABORT, 'database or disk is full'); END");
  jest.spyOn(console, 'log').mockReturnValueOnce();
  expect(await press([tv()], 'lost', { isOnly: true })).toBeUndefined();
  expect(went).toEqual([]);
});

test('without a network a press only says so', async () => {
  await press([tv()], 'lost');
  server = [tv()];
  fakeNetwork.set({ connected: false });
  expect(await press([tv()], 'accepted', { choice: 'again' })).toBeUndefined();
  expect([went.length, asked.mock.calls.length, jest.mocked(ToastError).mock.calls.length]).toEqual([1, 0, 1]);
  fakeNetwork.set({ connected: true, reachable: true });
  await press([tv()]);
  expect(asked).toHaveBeenCalledTimes(1);
});

test('of two presses at once the second does nothing, whatever its form holds', async () => {
  const done = await Promise.all([press([tv()]), press([fridge()])]);
  expect([done, went]).toEqual([[['Tivi (12)'], undefined], [['Tivi (12)']]]);
});

test.each([1, 2])('who is asked reads how many the server has of those that look alike: %i', async (count) => {
  await press([tv()], 'lost');
  server = Array.from({ length: count }, () => tv());
  await press([tv()]);
  const rows = Array(count).fill('Tivi (12)').join('\n');
  expect(asked.mock.calls[0]?.[1]).toContain(`Hệ thống đã có:\n${rows}\n\n`);
});
