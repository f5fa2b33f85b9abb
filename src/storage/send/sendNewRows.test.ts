import { optionConfirm } from '@/core/overlay/dialogs';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '../database';
import { hasEntries, noteEntry } from '../visits/reportState';
import { sendNewRows } from './sendNewRows';
import { commonUpload, sendReport } from './sendReport';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

const visit = { shopId: 5, workDate: 20270101, reportId: 12 };

/** Sends rows; the answer is always lost. */
const press = (rows: string[]) =>
  sendNewRows({
    visit,
    rows,
    id: (row) => row,
    nameOf: (row) => row,
    send: (data) => sendReport(commonUpload, visit, () => ({ data, photos: [] })),
    marking: () => [],
  });

const steps = {
  enter: () => noteEntry(visit),
  A: () => press(['A']),
  AB: () => press(['A', 'B']),
  B: () => press(['B']),
};

test.each<(keyof typeof steps)[][]>([
  // A is confirmed while the answer for B is lost.
  [['A', 'AB', 'B']],
  // The row is changed and changed back.
  [['A', 'enter', 'A']],
])('a report closes once the user knows that the server has all its rows: %j', async (taken) => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  jest.mocked(optionConfirm).mockImplementation((_, __, [there]) => there?.action?.());
  await noteEntry(visit);
  for (const step of taken) {
    expect(await hasEntries(visit)).toBe(true);
    await steps[step]();
  }
  expect(await hasEntries(visit)).toBe(false);
});

test('what the user knows to be there is marked before the rest goes: the application may end meanwhile', async () => {
  eraseDatabases();
  await UpGradeDB();
  jest.mocked(optionConfirm).mockImplementation((_, __, [there]) => there?.action?.());
  const marking = jest.fn((_: string[]) => []);
  const markedBefore: string[][] = [];
  const send = async () => {
    markedBefore.push(marking.mock.calls.flat(2));
    return { isAccepted: false, isLost: true, text: '' };
  };
  for (const rows of [['A'], ['A', 'B']])
    await sendNewRows({ visit, rows, id: (row) => row, nameOf: (row) => row, send, marking });
  expect(markedBefore).toEqual([[], ['A']]);
});
