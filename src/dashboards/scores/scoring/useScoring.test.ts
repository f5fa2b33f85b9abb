import { act, renderHook } from '@testing-library/react-native';
import type { Navigation } from '@/core/navigation/navigation';
import { confirm } from '@/core/overlay/dialogs';
import { DataKPI, type ScoreKPIGroup, UploadScoreKPI } from '@/storage/dashboard/kpiRequests';
import { chooseEmployee, type Scored } from './ChooserSheet';
import { useScoring } from './useScoring';

jest.mock('@/core/navigation/leaving');
jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');
jest.mock('@/storage/dashboard/kpiRequests');
jest.mock('./ChooserSheet', () => ({ chooseEmployee: jest.fn() }));

const day = '20270310';
const group = { groupId: 1, note: '' } as ScoreKPIGroup;

test('scores need an employee, and can be sent until the server has accepted them', async () => {
  jest.mocked(confirm).mockResolvedValue(true);
  jest.mocked(DataKPI).mockImplementation(async (_user, _shop, _day, onGroups) => void onGroups([group], null));
  const { result } = await renderHook(() =>
    useScoring({
      navigation: {} as Navigation,
      first: { day },
      byShop: 0,
      state: { day, month: {} },
      chooser: { isByStore: true },
    }),
  );
  const can = () => [result.current.isOpen, result.current.canSend];
  expect(can()).toEqual([false, false]);

  jest.mocked(chooseEmployee).mockResolvedValue({ day, employee: { employeeId: 7 } } as Scored);
  await act(() => result.current.choose());
  expect(can()).toEqual([true, true]);
  const locked = { ...group, isLock: 1 };
  // No answer comes to the first send, but the server has it and locks the group.
  jest.mocked(DataKPI).mockImplementation(async (_user, _shop, _day, onGroups) => void onGroups([locked], null));
  for (const [note, isAccepted, isLost] of [
    ['Tốt', false, true],
    ['Rất tốt', false, false],
    ['Rất tốt', true, false],
  ] as const) {
    await act(async () => result.current.enter(group, (known) => ({ ...known, note })));
    jest.mocked(UploadScoreKPI).mockResolvedValue({ isAccepted, isLost, text: '' });
    await act(() => result.current.send());
    expect(UploadScoreKPI).toHaveBeenLastCalledWith([{ ...group, note }]);
    expect(can()).toEqual([!isAccepted, !isAccepted]);
    expect(result.current.checklist.now()?.groups).toEqual([isAccepted ? locked : { ...group, note }]);
  }
});
