import { told } from '@/core/request/told';

/**
 * Loads the present period and those beside it. If one of these fails, the user is told why and the others are
 * returned. Throws if the present period fails, or one whose rows are already known and would be lost.
 */
export async function loadNear<Period, Data>(
  periods: readonly Period[],
  present: Period,
  load: (period: Period) => Promise<Data>,
  isKnown: (period: Period) => boolean,
): Promise<Data[]> {
  const loads = periods.map((period) => ({ period, data: load(period) }));
  const own = loads.find(({ period }) => period === present)?.data;
  const found = await Promise.all(
    loads.map(({ data, period }) =>
      data.catch(async (error) => {
        await own;
        if (isKnown(period)) throw error;
        return told(error);
      }),
    ),
  );
  return found.filter((data) => data !== undefined);
}
