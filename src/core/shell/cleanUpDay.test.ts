import { dayjs } from '@/core/format/dates';
import type { Settings } from '../session/settings';
import { cleanUpDay } from './cleanUpDay';

test.each<[Partial<Settings['cleanDataPhoto']> | undefined, string | undefined]>([
  [{ isOpenClean: true, cleanFrom: 2, isWeek: true }, '20270517'],
  [{ isOpenClean: true, cleanFrom: 1, isWeek: false }, '20270430'],
  [{ isOpenClean: true }, '20270228'],
  [{ isOpenClean: false, cleanFrom: 1 }, undefined],
  [undefined, undefined],
])('%j keeps photos since %s', (clean, day) => expect(cleanUpDay(clean, dayjs('2027-05-31'))).toBe(day));
