import { keyValue } from '@/platform/keyValue';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { planText } from './DailySummary';
import { tabsOf } from './roles';
import { loadWeek } from './week';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const all = 'Thông kê, Follow Daily, Hôm nay, Chức năng';

test.each([
  ['pm', 'Thông kê, Chức năng'],
  ['SUP', 'Follow Daily, Chức năng'],
  ['leader', 'Follow Daily, Hôm nay, Chức năng'],
  ['pg', 'Hôm nay, Chức năng'],
  ['SR', 'Chức năng'],
  ['', all],
  [undefined, all],
  [null, all],
])('%s sees %s', (groupType, titles) => {
  expect(
    tabsOf(groupType)
      .map(({ title }) => title)
      .join(', '),
  ).toBe(titles);
});

test.each([
  [{ v1: 5, v2: null }, ' 5'],
  [{ v1: 5, v2: 8 }, '8 | 5'],
  [{ v2: 8 }, '8 | 0'],
])('%j reads "%s"', (row, text) => {
  expect(planText(row)).toBe(text);
});

test('from 21 to 22 o’clock, the saved week is shown if there is one', async () => {
  const ask = jest.spyOn(DashboardAPI, 'ZephPLanbyWeekly').mockImplementation(async ({ planDate }, onDays) => {
    await onDays([{ date: planDate }] as never[]);
  });
  const at = async (hour: string, day: string) => {
    jest.useFakeTimers({ now: new Date(`2027-03-01T${hour}`), doNotFake: ['nextTick', 'setImmediate'] });
    const week = await loadWeek(0, day);
    jest.useRealTimers();
    return week?.[0]?.date;
  };
  await keyValue.clear();
  expect(await at('21:00', '2027-03-01')).toBe('2027-03-01');
  expect(await at('21:59', '2027-03-08')).toBe('2027-03-01');
  expect(await at('22:00', '2027-03-08')).toBe('2027-03-08');
  ask.mockResolvedValue();
  expect(await at('23:00', '2027-03-15')).toBeUndefined();
  expect(await at('21:30', '2027-03-15')).toBe('2027-03-08');
});
