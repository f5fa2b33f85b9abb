import type { PhotoInfo } from '@/core/state/types';
import { afterSend, type Entries, type Entry, type Kind, proofsOf, typeOf, uploadOf } from './evidence';
import { faultOfEvidence } from './evidenceChecks';
import type { EvidenceSale } from './evidenceSales';

const fields = [
  { Code: 'a', Ref_Code: 'IMEI', ItemName: 'Số IMEI', IsRequired: 1 },
  { Code: 'b', Ref_Code: 'Model', ItemName: 'Model', IsRequired: 0 },
];
const all: Partial<EvidenceSale> = {
  isImageVAT: 1,
  isImageBill: 1,
  billCodeFilter: 1,
  isStatusVerify: 1,
  isBillFromLink: 1,
  infoVerify: 1,
  dataUpdate: JSON.stringify(fields),
};
const sale = (asked: Partial<EvidenceSale>, SaleId = 7) =>
  ({ SaleId, ProductName: 'Tivi', isLockEvident: 0, ...asked }) as EvidenceSale;
const photos = (...kinds: Kind[]) =>
  kinds.map((kind) => ({ photoType: typeOf(kind, { SaleId: 7 }), photoPath: 'file://Photo/a.jpg' }) as PhotoInfo);

const code = { billCodeFilter: 'TC' };
const status = { ...code, statusVerify: 'ONLINE' };
const link = { ...status, billFromLink: 'https://x' };

test.each<[string | undefined, string | undefined, Partial<EvidenceSale>, Entry, Kind[]]>([
  ['hình ảnh VAT', 'hình ảnh VAT', all, {}, ['FSM']],
  ['"Biên nhận"', '"Biên nhận"', all, {}, ['VAT']],
  ['mã tra cứu', 'mã tra cứu', all, {}, ['VAT', 'BILL']],
  ['"Trạng thái đơn hàng"', '"Trạng thái đơn hàng"', { ...all, BillCodeFilterName: 'TC' }, {}, ['VAT', 'BILL']],
  ['"Đường dẫn hoá đơn"', '"Số IMEI"', all, status, ['VAT', 'BILL']],
  ['"Số IMEI"', '"Số IMEI"', all, link, ['VAT', 'BILL']],
  [undefined, undefined, all, { ...link, info: { IMEI: '1' } }, ['VAT', 'BILL']],
  // A sale with all three photos needs nothing else. One without photos is only checked if it has details.
  [undefined, undefined, all, {}, ['VAT', 'BILL', 'CRM']],
  [undefined, undefined, all, code, []],
  ['hình ảnh VAT', undefined, all, { info: { Model: 'X' } }, []],
])('%s is missing, and in one edition %s', async (usual, bellun, asked, entry, kinds) => {
  const proofs = proofsOf([sale(asked)], { 7: entry }, photos(...kinds));
  for (const [isByPhotos, missing] of [[false, usual] as const, [true, bellun] as const]) {
    const text = (await faultOfEvidence(proofs, isByPhotos))?.text;
    if (missing) expect(text).toContain(missing);
    else expect(text).toBeUndefined();
  }
});

test('only open sales with new entries or photos are sent', () => {
  const sales = [sale({}), sale({}, 8), sale({}, 9), sale({ isLockEvident: 1 }, 10)];
  const entries: Entries = { 8: { note: 'Đã gọi khách' }, 10: { note: 'too late' } };
  const sent = proofsOf(sales, entries, photos('VAT')).map(uploadOf);
  expect(sent.map(({ saleId, note, itemPhoto }) => [saleId, note, JSON.parse(itemPhoto ?? '').length])).toEqual([
    [7, undefined, 1],
    [8, 'Đã gọi khách', 0],
  ]);
});

test('an entry that is changed during the send stays', () => {
  const entries: Entries = { 7: { note: 'Đã gọi' }, 8: { note: 'Đã gọi' }, 9: { note: 'Của tháng khác' } };
  const proofs = proofsOf([sale({}), sale({}, 8)], entries, []);
  expect(Object.keys(afterSend({ ...entries, 8: { note: 'Đã gọi khách' } }, proofs))).toEqual(['7']);
});
