/*
 * Checks which dialog `askForProfile` opens for each kind of reply. Only `fetch` and the dialogs
 * are replaced, so the request code between them really runs.
 */
import { MessageAcept, MessageAction } from '@/core/overlay/dialogs';
import { askForProfile } from './askForProfile';

// Jest lifts this above the imports, so `askForProfile` receives the mocks too.
jest.mock('@/core/overlay/dialogs', () => ({ MessageAcept: jest.fn(), MessageAction: jest.fn() }));

beforeEach(() => jest.clearAllMocks());

const must = [['Thông báo', 'Thiếu số CMNDĐi đến trang thông tin cá nhân']];
const may = [['Thiếu số CMND\nĐi đến trang thông tin cá nhân']];

// One status is the text '500', to show that the type does not matter.
test.each([
  ['must be completed now', 200, [{ status: 500, isConstraint: 1 }], must, []],
  ['may wait', 200, [{ status: '500', isConstraint: 0 }], [], may],
  ['is complete', 200, [{ status: 200, isConstraint: 0 }], [], []],
  ['is not told of', 200, [], [], []],
  ['can not be checked', 500, undefined, [], []],
])('a profile that %s', async (_, statusId, rows, notices, questions) => {
  const data = rows?.map((row) => ({ ...row, message: 'Thiếu số CMND' }));
  globalThis.fetch = async () => Response.json({ statusId, data });
  const open = jest.fn();
  await askForProfile(open);
  // Comparing the whole list of calls also proves that no further dialog was opened.
  expect(jest.mocked(MessageAcept).mock.calls).toEqual(notices.map((texts) => [...texts, open]));
  expect(jest.mocked(MessageAction).mock.calls).toEqual(questions.map((texts) => [...texts, open]));
});
