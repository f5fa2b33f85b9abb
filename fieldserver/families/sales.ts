/*
 * Keeps sales on the server and handles the verification of invoices. The upload handler adds,
 * replaces or removes a sale in the 'onlineSale' records, and byShop lists the sales of a store
 * and day together with product details. Invoices are not stored but built anew for each call;
 * only the decision sent to verify is kept, in 'verifiedInvoice' under the detailId. That number
 * must therefore come out the same on every call, or decisions would show up on other invoices.
 */
import { dayNumber, dayText } from '../clock.ts';
import { reportAt } from '../data/menus.ts';
import { type Call, found, get, listIn, post, Refusal, reply } from '../request.ts';
import type { State } from '../state.ts';
import { finishTask } from '../tasks.ts';

// Sales that are saved on the server, not on the phones.

interface Detail {
  ProductId: number;
  Quantity: number;
  CustName: string | null;
  CustPhone: string | null;
  CustAddress: string | null;
  Price: number | null;
  Note: string | null;
  IMEI1: string | null;
  /**
   * Present when a stored sale is to be changed or removed; without it a sale is added.
   */
  Id?: number;
  IsDelete?: 1;
}

interface Sale {
  id: number;
  shopId: number;
  /**
   * A number such as 20240305, made from SellDate by dropping the hyphens.
   */
  day: number;
  detail: Detail;
  /**
   * The Photos text of the upload, handed back by byShop as it came.
   */
  customerInfo: string;
}

const sales = (state: State) => state.records<Sale>('onlineSale');

const upload = post<{ ShopId: number; SellDate: string; Photos: string }>(
  'sellouts/upload',
  'once',
  ({ body, state }) => {
    // One call saves one sale, so only the first entry of Details is used.
    const [detail] = listIn<Detail>(body, 'Details');
    // Refuses before anything is stored. A ProductId of 0 counts as no product.
    if (!detail?.ProductId) throw new Refusal(400, 'The sale needs a product.');
    const { Id, IsDelete } = detail;
    const day = Number(body.SellDate.replaceAll('-', ''));
    // A function of the id, because add supplies the number for a new sale while a changed one
    // keeps its own.
    const sale = (id: number) => ({ id, shopId: body.ShopId, day, detail, customerInfo: body.Photos });
    // Deletion has to be tested first: such a sale also has an Id and would otherwise be stored
    // again.
    if (IsDelete) sales(state).remove(Id ?? 0);
    else if (Id) sales(state).put(Id, sale(Id));
    else sales(state).add(sale);
    finishTask(state, body.ShopId, reportAt('selloutlumora'), day);
    return reply(200, IsDelete ? 'Đã xóa' : 'Đã lưu số bán');
  },
);

const byShop = ({ header, state, world }: Call) => {
  // Headers are text while the records hold numbers, so both are converted before the strict
  // comparison.
  const ofDay = sales(state)
    .all()
    .filter(({ shopId, day }) => shopId === Number(header('shopId')) && day === Number(header('soDate')));
  return found(
    ofDay.map(({ id, detail, customerInfo }) => {
      const product = world.products.find(({ productId }) => productId === detail.ProductId);
      // If the product is not in the list, its fields are undefined, but the sale is still shown.
      const { productId, productCode, category, subCategory, segment, subSegment } = product ?? {};
      return {
        id,
        productId,
        productCode,
        category,
        subCategory,
        segment,
        subSegment,
        contactName: detail.CustName,
        phone: detail.CustPhone,
        address: detail.CustAddress,
        imeI1: detail.IMEI1,
        price: detail.Price,
        quantity: detail.Quantity,
        note: detail.Note,
        customerInfo,
      };
    }),
  );
};

interface Verified {
  typeSend: 'submit' | 'cancel';
  photos: { photoPath: string }[];
}
const verified = (state: State) => state.records<Verified>('verifiedInvoice');

/**
 * The ids are the values that invoices gives as status: 1 while open, 2 after a submit, -2 after a
 * cancel.
 */
const tabs = [
  { id: 1, name: 'Cần xác thực' },
  { id: 2, name: 'Đã gửi' },
  { id: -2, name: 'Đã huỷ' },
];
const fields = [
  { ref_Code: 'text', ref_Name: 'customer', nameVN: 'Tên khách hàng', numberValue: 5, isRequired: 1 },
  { ref_Code: 'phone', ref_Name: 'phone', nameVN: 'Điện thoại', numberValue: 10 },
  {
    ref_Code: 'itemSelected',
    ref_Name: 'itemClassify',
    name: 'Loại hàng hoá',
    isRequired: 1,
    filterList: JSON.stringify([
      { code: 1, itemName: 'Hàng mới' },
      { code: 2, itemName: 'Hàng trưng bày' },
    ]),
  },
];

/** Returns two sales of today for each of the first two stores. Other months have none. */
const invoices = ({ header, employee, state, world }: Call) => {
  // Year 2024 and month 3 give 202403, to be compared with today's number without its last two
  // digits.
  const isNow = Number(header('year')) * 100 + Number(header('month')) === Math.floor(dayNumber() / 100);
  const stores = isNow ? world.storesOf(employee.employeeId).slice(0, 2) : [];
  return found(
    stores.flatMap(({ shopId, shopCode, shopName }, storeIndex) =>
      [0, 1].map((index) => {
        // Numbers the invoices 1 to 4 without gaps: the first one of the second store is 1 * 2 + 0
        // + 1 = 3. The number also picks the product.
        const detailId = storeIndex * 2 + index + 1;
        const end = verified(state).get(detailId);
        // A decision moves the invoice to another tab, sets both show flags and isEditInfo to 0,
        // and brings back the photos sent with it. The second invoice of each store also has an
        // earlier result with a note.
        return {
          detailId,
          status: end ? (end.typeSend === 'submit' ? 2 : -2) : 1,
          masterList: JSON.stringify(tabs),
          shopId,
          shopCode,
          shopName,
          sellDate: dayText(dayNumber()),
          productName: world.products[detailId]?.productName,
          quantity: 1,
          serial: `SN000${detailId}`,
          customer: 'Lê',
          phone: '',
          confirmedNote: index ? 'Hình mờ' : '',
          dealine: dayText(dayNumber()),
          isShowCancel: end ? 0 : 1,
          isShowSend: end ? 0 : 1,
          isEditInfo: end ? 0 : 3,
          numPhoto: 1,
          guiId: `invoice-${detailId}`,
          listMasterEdit: JSON.stringify(fields),
          listPhoto: JSON.stringify(end?.photos ?? []),
          listResult: JSON.stringify(
            index
              ? [{ dataInput: '[{"imei1":"SN1","confirmedNote":"Hình mờ"}]', createdDate: '2026-12-30T08:00' }]
              : [],
          ),
        };
      }),
    ),
  );
};

const verify = post<{ detailId: number } & Pick<Verified, 'typeSend'>>(
  'sellouts/senditemselloutverify',
  'twice',
  ({ body, state }) => {
    // The mark is stored with each photo and so comes back in listPhoto.
    const photos = listIn<{ photoPath: string }>(body, 'jsonPhoto').map((photo) => ({ ...photo, isPhotoSystem: 1 }));
    // The key is the detailId that invoices computed, which is how the decision finds its invoice
    // again.
    verified(state).put(body.detailId, { typeSend: body.typeSend, photos });
    return reply(200, body.typeSend === 'submit' ? 'Đã gửi hoá đơn' : 'Đã huỷ hoá đơn');
  },
);

export const saleRequests = [
  upload,
  get('sellouts/byshop', byShop),
  get('sellouts/listselloutverify', invoices),
  verify,
];
