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

test('scores are those of somebody, and go until the server has taken them', async () => {
  jest.mocked(confirm).mockResolvedValue(true);
  jest.mocked(DataKPI).mockImplementation(async (_user, _shop, _day, onGroups) => void onGroups([group], null));
  const { result } = await renderHook(() =>
    useScoring({
      navigation: {} as Navigation,
      first: { day },
      byShop: 0,
      place: { day, month: {} },
      chooser: { isByStore: true },
    }),
  );
  const can = () => [result.current.isOpen, result.current.canSend];
  expect(can()).toEqual([false, false]);

  jest.mocked(chooseEmployee).mockResolvedValue({ day, employee: { employeeId: 7 } } as Scored);
  await act(() => result.current.choose());
  expect(can()).toEqual([true, true]);
  await act(async () => result.current.enter(group, (known) => ({ ...known, note: 'Tốt' })));
  const locked = { ...group, isLock: 1 };
  for (const [status, listed, isOpen, uploads] of [
    [409, group, true, 1],
    // The answer is lost, and the scores come late.
    [500, group, true, 2],
    [200, locked, false, 2],
  ] as const) {
    jest.mocked(UploadScoreKPI).mockImplementation(async (_, onReply) => onReply({ status }));
    jest.mocked(DataKPI).mockImplementation(async (_user, _shop, _day, onGroups) => void onGroups([listed], null));
    await act(() => result.current.send());
    expect(can()).toEqual([isOpen, isOpen]);
    expect(result.current.checklist.now()?.groups).toEqual([isOpen ? { ...group, note: 'Tốt' } : locked]);
    expect(UploadScoreKPI).toHaveBeenCalledTimes(uploads);
  }
});
