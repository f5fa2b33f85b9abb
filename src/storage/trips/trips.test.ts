import {
  GetBusinesTrips,
  GetDataConfirmBusiness,
  GetListWorkingSchedule,
  getWorkingPlanByDate,
  SaveNextBill,
} from './trips';

const data = [{ idTrip: 7, status: 0 }, { status: null }, { status: { id: 1 } }, {}];
beforeEach(() => {
  globalThis.fetch = async () => Response.json({ statusId: 200, data });
});

test.each([
  ['trips', GetBusinesTrips],
  ['requests', GetListWorkingSchedule<object>],
])('texts of %s that came as numbers become texts again, and other values become null', async (_, list) =>
  expect(await list('20270301', '20270331')).toMatchObject([
    { idTrip: 7, status: '0' },
    { status: null },
    { status: null },
    {},
  ]),
);

test('a trip has the unchanged row of the server', async () =>
  expect((await GetBusinesTrips('20270301', '20270331')).map(({ given }) => given)).toEqual(data));

test('an accepted reply without a list means that nothing is to be confirmed, and a refusal throws its text', async () => {
  const load = () => GetDataConfirmBusiness('20270301', '20270331');
  globalThis.fetch = async () => Response.json({ statusId: 200, data: null });
  expect(await load()).toEqual({ rows: [], employees: [] });
  globalThis.fetch = async () => Response.json({ statusId: 500, messager: 'Hỏng' });
  await expect(load()).rejects.toThrow('Hỏng');
});

test('a period without planned stores is told from a failure, although the reply has no status', async () => {
  const load = () => getWorkingPlanByDate('20270301', '20270331');
  globalThis.fetch = async () => Response.json({ data: null });
  expect(await load()).toEqual([]);
  globalThis.fetch = async () => Response.json({ data: null, messeger: 'Hỏng' });
  await expect(load()).rejects.toThrow('Hỏng');
});

test.each([
  [200, [{ status: 200 }], true, ''],
  [200, [{ status: 500, message: 'Đã khoá sổ' }], false, 'Đã khoá sổ'],
  [200, [], false, ''],
  [500, [{ status: 200 }], false, 'Lỗi'],
])(
  'costs are carried over where the reply and its first row say so: %j %j',
  async (statusId, data, isAccepted, text) => {
    const messager = statusId === 200 ? 'Thành công' : 'Lỗi';
    globalThis.fetch = async () => Response.json({ statusId, messager, data });
    expect(await SaveNextBill({})).toEqual({ isAccepted, isLost: false, text });
  },
);
