import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '../database';
import { typeFast } from '../visitRows/typeFast';
import { GetItemCapacity, UpdateItemCapacity, uploadItemCapacity } from './capacity';

jest.mock('@/core/overlay/toasts');

const day = { shopId: 5, workDate: 20270101 };

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
});

test('the capacity that was typed last is sent, and only an accepted report counts as sent', async () => {
  const type = (capacityValue: number | null, note = '') =>
    UpdateItemCapacity({ ...day, capacityValue, note, isUploaded: null });
  expect(await typeFast(['UpdateItemCapacity', type, 'capacity.capacityValue'])).toEqual(['19']);
  await UpdateItemCapacity({ ...day, note: '' });
  expect((await GetItemCapacity(day)).capacityValue).toBe(19);
  await UpdateItemCapacity({ ...day, shopId: 6, capacityValue: 3, note: null, isUploaded: null });

  const sent: unknown[] = [];
  const send = async (statusId: number) => {
    globalThis.fetch = async (_, options) => {
      sent.push(JSON.parse(JSON.parse(String(options?.body)).jsonData));
      return new Response(JSON.stringify({ statusId }));
    };
    await uploadItemCapacity({ ...day, provinceCode: 0, provinceName: null, shopName: 'A', type: 'DAILY' }, 12);
    return (await GetItemCapacity(day)).isUploaded;
  };
  expect([await send(500), await send(200)]).toEqual([null, 1]);
  expect(sent[1]).toMatchObject({ ...day, capacityValue: 19, noteValue: null, type: 'DAILY' });
  expect((await GetItemCapacity({ ...day, shopId: 6 })).isUploaded).not.toBe(1);
});
