import { _competitorId, _competitorName } from '@/editions/config';
import type { Catalogue } from './catalogue';
import { newEntry, saleOf } from './entry';

const visit = { workId: 7, shopId: 5, workDate: 20270102 };

test('the next sale starts with the details of the last customer if the user wants to keep them', () => {
  const catalogue = { fields: [], competitor: [], category: [], products: [] } as object as Catalogue;
  const sale = { customer: 'An', phone: '', flag: 1, reportDate: '2027-01-01', serial: 'S1', quantity: 3 };
  const next = (isOn: boolean) => newEntry(catalogue, visit, { isOn, sale });
  const guiId = expect.any(String);
  expect(next(true)).toEqual({ customer: 'An', flag: 1, reportDate: '2027-01-01', guiId });
  expect(next(false)).toEqual({ reportDate: '2027-01-02', guiId });
  expect(next(false).guiId).not.toBe(next(false).guiId);
});

test('a sale has its visit and a brand, and one with a serial number is a single piece', () => {
  const entry = { quantity: 4, price: 0, customer: null, isChanged: 1 as const };
  expect(saleOf(entry, visit)).toMatchObject({
    workId: 7,
    shopId: 5,
    quantity: 4,
    price: '',
    customer: '',
    productId: 0,
    competitorId: _competitorId,
    division: _competitorName,
    upload: 0,
  });
  expect(saleOf({ ...entry, serial: 'S1' }, visit).quantity).toBe(1);
});
