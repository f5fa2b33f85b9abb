import {
  ConvertDateFromInt,
  ConvertSecondToTime,
  calendarTime,
  checkDateReport,
  DateFromInt,
  dayjs,
  getDaysInMonth,
  TODAY,
  today,
} from './dates';

afterEach(() => jest.useRealTimers());

test('a report closes at midnight and when it is sent; TODAY stays the day of the start', () => {
  const start = TODAY;
  jest.useFakeTimers({ now: new Date(2030, 0, 31, 23, 59, 59) });
  expect([checkDateReport(20300131, 0), checkDateReport(20300131, 1)]).toEqual([true, false]);
  jest.advanceTimersByTime(1000);
  expect([today(), checkDateReport(20300131, 0), TODAY]).toEqual([20300201, false, start]);
});

test('dates are converted to another format, and a missing date becomes an empty text', () => {
  expect(ConvertDateFromInt(20240229, 'YYYYMMDD', 'YYYY-MM-DD')).toBe('2024-02-29');
  expect(DateFromInt(20240301)).toBe('01/03/2024');
  expect([null, undefined, 0, ''].map(DateFromInt)).toEqual(['', '', '', '']);
  expect(dayjs('2024-03-04').format('dddd')).toBe('thứ hai');
});

test('durations and months', () => {
  expect([3725, 0, 90000].map(ConvertSecondToTime)).toEqual(["1h:2'", "0h:0'", "25h:0'"]);
  expect([getDaysInMonth(2024, 2), getDaysInMonth(2023, 2), getDaysInMonth(2024, 12)]).toEqual([29, 28, 31]);
});

test('a moment is written relative to now', () => {
  jest.useFakeTimers({ now: new Date(2030, 0, 31, 12) });
  expect(
    [
      '2030-01-31T08:30:00',
      '2030-01-30 23:59:59',
      '2030-01-28T07:00:00',
      '2030-02-02T18:00:00',
      '2029-12-31',
      null,
    ].map(calendarTime),
  ).toEqual([
    'Hôm nay lúc 08:30',
    'Hôm qua lúc 23:59',
    'thứ hai 28/01 lúc 07:00',
    'thứ bảy 02/02 lúc 18:00',
    '31/12/2029',
    '',
  ]);
});
