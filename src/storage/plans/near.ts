import { told } from '@/core/request/told';

/**
 * What the server has of the present and of the periods beside it. One of these may not load: then the rest is answered,
 * and the user hears why. Where its rows are known they would be lost, and nothing is answered.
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
