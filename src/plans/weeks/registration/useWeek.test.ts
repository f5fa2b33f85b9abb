import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { Navigation } from '@/core/navigation/navigation';
import { confirm } from '@/core/overlay/dialogs';
import {
  GET_ListWeek,
  type PgPlanRow,
  type PlanWeek,
  REGISTERPLAN_SavePlan,
  V2_REGISTERPLAN_GetByWeek,
  V2_REGISTERPLAN_GetCopyPlan,
} from '@/storage/plans/shiftPlans';
import type { ShownRow } from './rows';
import { useWeek } from './useWeek';

jest.mock('@/core/navigation/leaving');
jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');
jest.mock('@/storage/plans/shiftPlans');

const day = (planId: number, shiftType: string | null) =>
  ({ planId, shiftType, shopId: 1001, workDate: '2099-01-05' }) as PgPlanRow;

/** The rows that the server returns, or "silence" if no answer comes. */
type Listed = PgPlanRow[] | 'silence';

const lost = { isAccepted: false, isLost: true, text: '' };
const accepted = { isAccepted: true, isLost: false, text: '' };

const list = (rows: Listed) =>
  jest.mocked(V2_REGISTERPLAN_GetByWeek).mockImplementation(async () => {
    if (rows === 'silence') throw new Error(rows);
    return rows;
  });

async function open(first: PgPlanRow[]) {
  jest.clearAllMocks();
  jest.mocked(confirm).mockResolvedValue(true);
  jest.mocked(GET_ListWeek).mockResolvedValue([{ value: 1, isWeekNow: 1 } as PlanWeek]);
  jest.mocked(V2_REGISTERPLAN_GetCopyPlan).mockResolvedValue([day(0, 'S')]);
  list(first);
  const isFocused = jest.fn(() => true);
  const navigation = { isFocused } as Partial<Navigation> as Navigation;
  const { result } = await renderHook(() =>
    useWeek({ kind: { title: '' }, settings: {}, navigation, showPlace: jest.fn() }),
  );
  await waitFor(() => expect(result.current.data).toBeDefined());
  const choose = (shiftType: string) =>
    act(async () => result.current.edit(result.current.rows[0] as ShownRow, { shiftType }));
  const press = () => act(async () => result.current.onCopySavePlan());
  return { result, isFocused, choose, press };
}

test.each<[string, typeof lost, first: PgPlanRow[], afterwards: Listed, atNextPress: Listed, going: unknown[]]>([
  ['a lost week that arrived', lost, [day(0, null)], [day(7, 'S')], [day(7, 'S')], [[7, 'C']]],
  ['a lost week that arrived late', lost, [day(0, null)], [day(0, null)], [day(7, 'S')], [[7, 'C']]],
  ['a lost week that did not arrive', lost, [day(0, null)], [day(0, null)], [day(0, null)], [[0, 'C']]],
  ['a lost week that cannot be loaded', lost, [day(0, null)], 'silence', 'silence', []],
  ['a lost week that is loaded later', lost, [day(0, null)], 'silence', [day(7, 'S')], [[7, 'C']]],
  ['a lost copy that arrived', lost, [], [day(7, 'S')], [day(7, 'S')], [[7, 'C']]],
  ['a lost copy that did not arrive', lost, [], [], [], [[0, 'C']]],
  ['an accepted week that could not be loaded', accepted, [day(0, null)], 'silence', [day(7, 'S')], [[7, 'C']]],
])('no day is registered twice: %s', async (_, answer, first, afterwards, atNextPress, going) => {
  const { result, choose, press } = await open(first);
  if (!first.length) await press();
  await choose('S');
  list(afterwards);
  jest.mocked(REGISTERPLAN_SavePlan).mockResolvedValue(answer);
  await press();
  expect(REGISTERPLAN_SavePlan).toHaveBeenCalledTimes(1);

  await choose('C');
  list(atNextPress);
  jest.mocked(REGISTERPLAN_SavePlan).mockResolvedValue(lost);
  await press();
  const sent = jest.mocked(REGISTERPLAN_SavePlan).mock.calls[1]?.[1] ?? [];
  expect(sent.map(({ planId, shiftType }) => [planId, shiftType])).toEqual(going);
  // The last choice is still on the screen.
  expect(result.current.rows.map(({ shiftType }) => shiftType)).toEqual(['C']);
});

test('a user who leaves while the week loads before a save is not asked any more', async () => {
  const { isFocused, choose, press } = await open([day(0, null)]);
  await choose('S');
  jest.mocked(REGISTERPLAN_SavePlan).mockResolvedValue(lost);
  await press();
  isFocused.mockReturnValue(false);
  await press();
  expect(confirm).toHaveBeenCalledTimes(1);
});
