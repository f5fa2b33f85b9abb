import { act, renderHook } from '@testing-library/react-native';
import { optionConfirm } from '@/core/overlay/dialogs';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { GetListWorkingSchedule, UploadBussinessTrip } from '@/storage/trips/trips';
import type { SentRequest } from './request';
import { useRequests } from './useRequests';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/storage/trips/trips');

const sent = { fromDate: 29990101, toDate: 29990102, totalSupport: 5 } as SentRequest;
const open = async () => (await renderHook(() => useRequests({} as never))).result;

test.each([
  ['is done if it is sent again unchanged', sent, 'history'],
  ['stays open if it was changed since', { ...sent, toDate: 29990103 }, 'input'],
])('a request that arrived without an answer %s', async (_, again, view) => {
  eraseDatabases();
  await UpGradeDB();
  jest.mocked(optionConfirm).mockImplementation((_, __, [there]) => there?.action?.());
  jest.mocked(UploadBussinessTrip).mockReset().mockResolvedValue({ isAccepted: false, isLost: true, text: '' });
  jest.mocked(GetListWorkingSchedule).mockResolvedValue([sent]);
  const requests = await open();
  await act(async () => requests.current.begin());
  await act(() => requests.current.send(sent));
  await act(() => requests.current.send(again));
  expect(UploadBussinessTrip).toHaveBeenCalledTimes(1);
  expect(requests.current.view).toBe(view);
});

test('the money that is left comes from the period that was chosen last', async () => {
  const answers: ((rows: object[]) => void)[] = [];
  jest.mocked(GetListWorkingSchedule).mockImplementation(() => new Promise((answer) => answers.push(answer as never)));
  const requests = await open();
  await act(async () => {
    const both = [1, 2].map((month) => requests.current.list({ fromDate: month, toDate: month }));
    answers[1]?.([{ remaining: 200 }]);
    answers[0]?.([{ remaining: 100 }]);
    await Promise.all(both);
  });
  expect(requests.current.remaining).toBe(200);
});
