import { GetBusinesTrips, GetListWorkingSchedule } from './trips';

const data = [{ idTrip: 7, status: 0 }, { status: null }, { status: { id: 1 } }, {}];
beforeEach(() => {
  globalThis.fetch = async () => Response.json({ statusId: 200, data });
});

test.each([
  ['trips', GetBusinesTrips],
  ['requests', GetListWorkingSchedule<object>],
])('a text of %s that came as a number is one again, and what is no text says nothing', async (_, list) =>
  expect(await list('20270301', '20270331')).toMatchObject([
    { idTrip: 7, status: '0' },
    { status: null },
    { status: null },
    {},
  ]),
);

test('a trip goes back as it came', async () =>
  expect((await GetBusinesTrips('20270301', '20270331')).map(({ given }) => given)).toEqual(data));
