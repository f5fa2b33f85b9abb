import type { EvidenceSale, InfoField } from '../../src/reports/sellOut/evidence/evidenceSales.ts';
import type { EvidenceUpload } from '../../src/storage/sellOut/SelloutAPI.ts';
import { dayNumber, dayText } from '../clock.ts';
import { phoneOf } from '../data/people.ts';
import { type Call, post, reply } from '../request.ts';
import type { State } from '../state.ts';

// Sales that the brands pay for only once they are proven.

const proven = (state: State) => state.records<EvidenceUpload>('provenSale');

const details: InfoField[] = [
  { Code: 'serial', Ref_Code: 'IMEI', ItemName: 'Số IMEI', IsRequired: 1 },
  { Code: 'warehouse', Ref_Code: 'WarehouseCode', ItemName: 'Mã kho', IsRequired: 0 },
];

/** The evidence that sales need, from much to little. */
const demands: Partial<EvidenceSale>[] = [
  { isImageVAT: 1, isImageBill: 1, billCodeFilter: 1 },
  { isImageBill: 1, isBillFromLink: 1 },
  { infoVerify: 1, isStatusVerify: 1, dataUpdate: JSON.stringify(details) },
];

function sale({ employee, state, world }: Call, index: number, SaleId: number): EvidenceSale {
  const store = world.storesOf(employee.employeeId)[index];
  const product = world.products[SaleId * 7];
  const isProven = !!proven(state).get(SaleId);
  return {
    SaleId,
    SaleDate: dayText(dayNumber()),
    ShopId: store?.shopId ?? 0,
    ShopName: store?.shopName ?? null,
    AddressName: store?.address ?? null,
    ProductName: product?.productName ?? null,
    ProductCode: product?.productCode ?? null,
    Quantity: 1,
    CustomerName: 'Nguyễn Văn An',
    CustomerAddress: null,
    CustomerPhone: phoneOf(SaleId),
    statusEvident: isProven ? 'Đã gửi' : 'Chưa có chứng từ',
    colorStatus: isProven ? 'success' : 'danger',
    isLockEvident: isProven ? 1 : 0,
    billCodeFilter: 0,
    isBillFromLink: 0,
    isImageVAT: 0,
    isImageBill: 0,
    isImageCRM: 0,
    isStatusVerify: 0,
    infoVerify: 0,
    BillCodeFilterName: proven(state).get(SaleId)?.billCodeFilter ?? null,
    BillFromLink: null,
    note: proven(state).get(SaleId)?.note ?? null,
    dataUpdate: null,
    ...demands[(SaleId - 1) % demands.length],
  };
}

/** Sales of this month in the first two stores, by dealer; other months have none. */
const list = post<{ year?: number; month?: number }>('sellouts/getevidentv2', 'twice', (call) => {
  const { year = 0, month = 0 } = call.body;
  if (year * 100 + month !== Math.floor(dayNumber() / 100)) return [];
  return call.world
    .storesOf(call.employee.employeeId)
    .slice(0, 2)
    .map(({ dealerName }, index) => ({
      dealerName,
      dataDetail: JSON.stringify([1, 2, 3].map((number) => sale(call, index, index * 3 + number))),
      dataGroup: JSON.stringify(['Chưa có chứng từ', 'Đã gửi'].map((groupStatus) => ({ groupStatus }))),
    }));
});

const upload = post<EvidenceUpload[]>('sellouts/uploadEvidentV2', 'twice', ({ body, state }) => {
  for (const entry of body) proven(state).put(entry.saleId, entry);
  return reply(200, `Đã nhận chứng từ của ${body.length} số bán`);
});

export const evidenceRequests = [list, upload];
