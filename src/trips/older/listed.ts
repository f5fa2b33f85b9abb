import { toCurrency } from '@/core/format/numbers';
import { phrase } from '@/core/format/text';
import { GetListWorkingSchedule } from '@/storage/trips/trips';
import type { TripDays } from '../model/days';
import { periodOf } from '../parts/names';
import type { SentRequest, TripRequestRow } from './request';

export const nameOfRequest = (trip: TripDays & Pick<TripRequestRow, 'totalSupport'>) =>
  phrase`${periodOf(trip)} (${toCurrency(trip.totalSupport)} VNĐ)`;

const isLike = (row: TripRequestRow, sent: SentRequest) =>
  (['fromDate', 'toDate', 'totalSupport'] as const).every((name) => Number(row[name]) === sent[name]);

/** Finds rows that may be the sent requests. The search covers the day of the send and the days of the trip. */
export const findRequests = (requests: readonly SentRequest[], days: readonly string[]) =>
  Promise.all(
    requests.map(async (sent, index) => {
      const covered = [Number(days[index]?.replaceAll('-', '')), sent.fromDate, sent.toDate];
      const [first, last] = [Math.min(...covered), Math.max(...covered)];
      const rows = await GetListWorkingSchedule<TripRequestRow>(String(first), String(last));
      return rows.filter((row) => isLike(row, sent)).map((row) => phrase`${nameOfRequest(row)} - ${row.status}`);
    }),
  );
