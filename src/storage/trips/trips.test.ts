import { GetBusinesTrips, GetListWorkingSchedule } from './trips';

test.each([
  ['trips', GetBusinesTrips],
  ['requests', GetListWorkingSchedule<object>],
])('a text of %s that came as a number is one again', async (_, list) => {
  globalThis.fetch = async () => Response.json({ statusId: 200, data: [{ idTrip: 7, status: 0 }, { status: null }] });
  expect(await list('20270301', '20270331')).toEqual([{ idTrip: 7, status: '0' }, { status: null }]);
});
