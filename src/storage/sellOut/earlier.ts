// How earlier screens read, save and send sales and their evidence. Some use columns of their own.
import { ConvertDateFromInt, dayjs, today } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { alertError } from '@/core/overlay/dialogs';
import { alertToast } from '@/core/overlay/toasts';
import { isAccepted, textOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { PhotoInfo, WorkInfo } from '@/core/state/types';
import {
  _competitorId,
  URL_POST_SELLOUTUPLOAD,
  URL_POST_SELLOUTUPLOAD_DB,
  URL_SELLOUT_DUPLICATE,
  URL_SELLOUT_DUPLICATE_CONFIRM,
  URL_SELLOUT_EVIDENT,
  URL_SELLOUT_UPDATE_PHONE,
  URL_UPLOAD_EVIDENT,
} from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { QueryStringSql, query, seedMissing } from '../database';
import { valuesOf } from '../database/rows';
import { getAllPhotosUploaded, photosOf } from '../photos/photoReads';
import { type Names, type ProductColumn, productRows } from '../queries/productQuery';
import { getNOSELLSO } from '../queries/products';
import { photoRecord } from '../send/photoEntries';
import { uploadAllDataPhoto } from '../send/photoFiles';
import { readReport } from '../send/reportRows';
import { type ReportVisit, sendReport, type Way } from '../send/sendReport';
import { type competitor, type Row, sellOut } from '../tables';
import { enteredValue } from '../visitRows/entered';
import { kept } from '../visitRows/saveValue';
import { visitDate } from '../visitRows/visitDate';
import { addSale, correctSale, getResSellOut, type NewSale, type Sale } from './sales';

export const SellOutGetList = getResSellOut;

type Day = Sale['reportDate'];

/** The sales of a day in any store, the newest first. */
export const getResSellOutWFH = (day: Day) =>
  query<Sale>('SELECT * FROM sellOut WHERE reportDate = ? ORDER BY sellId DESC', [day]);

/** The unsent sales of a day: the rows in `res`, or the error of the database in `err`. */
export const SellOutSSUpload = (day: Day) =>
  QueryStringSql<Sale>('SELECT * FROM sellOut WHERE reportDate = ? AND upload IS NOT 1', [day]);

const added = (sale: NewSale) => addSale(sale, ['0', []]);

/** Corrects a sale or adds one. `done` gets a text for the user once the sale is saved. */
export async function V2_SaveItemSellOut(sale: Partial<Sale>, isEdit: boolean, done?: (text: string) => unknown) {
  const { sellId, ...values } = sale;
  const isKept = await (isEdit ? correctSale(sellId ?? 0, values) : added(values));
  if (isKept) await done?.(isEdit ? 'Cập nhật thành công' : 'Thêm thành công');
}

export const reportSellOut_UPDATE = correctSale;

/** Adds the quantity to every unsent sale of the product to the customer. If there is none, adds the sale. */
export const reportSellOut_SAVE = (sale: NewSale) => {
  const { workId, productId, competitorId, categoryId, custName, custPhone } = sale;
  const same = { workId, productId, competitorId, categoryId, custName, custPhone };
  const tests = Object.keys(same).map((name) => `${name} IS ?`);
  return addSale(sale, [`${tests.join(' AND ')} AND upload = 0`, valuesOf(same)]);
};

// The product that stands for a visit without a sale.

export const getProductNosell = async () => (await getNOSELLSO())[0]?.productId;

export const insertNosell = (workId: number, productId: number) =>
  kept(
    seedMissing(
      sellOut,
      [
        {
          workId,
          productId,
          serial: '',
          categoryId: 0,
          categoryName: '',
          segmentId: 0,
          segment: '',
          quantity: 0,
          price: 0,
          sellType: _competitorId,
          sellComment: '',
          custName: '',
          custAddress: '',
          custPhone: '',
          upload: 0,
        },
      ],
      ['workId', 'productId'],
    ),
  );

export const checkProductNosell = async ({ workId }: Partial<WorkInfo>, productId: number | null | undefined) =>
  (await query('SELECT 1 FROM sellOut WHERE workId = ? AND productId = ?', valuesOf([workId, productId]))).length > 0;

export const checkSellout = async (visit: Partial<WorkInfo>) => checkProductNosell(visit, await getProductNosell());

// Sending the sales.

/** Older rows name the customer in columns of their own. */
const detailOf = (sale: Sale, Price: Sale['price']) => ({
  CompetitorId: sale.competitorId,
  CategoryId: sale.categoryId,
  ProductCode: sale.productCode,
  Quantity: sale.quantity,
  Price,
  CustName: enteredValue(sale.customer) ?? enteredValue(sale.custName),
  CustPhone: enteredValue(sale.phone) ?? enteredValue(sale.custPhone),
  CustAddress: enteredValue(sale.address) ?? enteredValue(sale.custAddress),
  IMEI1: enteredValue(sale.serial),
  note: enteredValue(sale.sellComment),
  Gender: enteredValue(sale.gender),
  Age: enteredValue(sale.age),
  Color: enteredValue(sale.color),
  guiId: enteredValue(sale.guiId),
});

const evidence = (photo: PhotoInfo) => ({ ...photoRecord(photo, photo.accuracy || -1), guid: photo.guid });

const SellDate = (visit: ReportVisit) => ConvertDateFromInt(visitDate(visit), 'YYYYMMDD', 'YYYY-MM-DD');

type Reply = UploadReply | null;
type Callback = (() => unknown) | null;

interface Upload {
  way: Way<Reply>;
  /** Returns a sale as it is sent. */
  sent: (sale: Sale) => object;
  photos: (visit: ReportVisit) => Promise<PhotoInfo[]>;
}

const toldAs = (refusal: string) => ({
  accepted: () => alertToast('Gửi dữ liệu thành công'),
  refused: () => alertError(refusal),
});

const uploading = ({ way, sent, photos }: Upload) => {
  return async (sales: Sale[], visit: ReportVisit, success?: Callback, failure?: Callback): Promise<void> => {
    const { isAccepted } = await sendReport(way, visit, async () => {
      const { markSent } = await readReport(sellOut, { sellId: sales.map(({ sellId }) => sellId) }, 'upload');
      return { data: sales.map(sent), markSent, photos: await photos(visit) };
    });
    await (isAccepted ? success : failure)?.();
  };
};

/** Sends the sales of a visit with the photos that prove them. */
export const uploadSelloutData = uploading({
  way: {
    endpoint: { method: 'POST', address: URL_POST_SELLOUTUPLOAD, failure: null },
    body: (visit, details, photos) => ({
      ShopId: visit.shopId,
      SellDate: SellDate(visit),
      Details: JSON.stringify(details),
      Photos: JSON.stringify(photos.map(evidence)),
    }),
    told: toldAs('Chưa gửi được dữ liệu'),
  },
  sent: (sale) => ({
    ShopId: sale.shopId,
    ProductId: sale.productId,
    ProductName: sale.productName,
    ...detailOf(sale, enteredValue(sale.price) ?? 0),
  }),
  photos: (visit) => getAllPhotosUploaded(0, visit.shopId, visitDate(visit)),
});

/** Sends the sales of a day, which may be of several stores. Members without a value are left out. */
export const uploadSelloutWFH = uploading({
  way: {
    endpoint: { method: 'POST', address: URL_POST_SELLOUTUPLOAD_DB, failure: null },
    body: (visit, details) => ({ SellDate: SellDate(visit), Details: JSON.stringify(details) }),
    told: toldAs('Chưa gửi được dữ liệu SS'),
  },
  sent: (sale) => {
    const { productId, productName, shopId } = sale;
    const detail = { ProductId: productId, ...detailOf(sale, 0), ProductName: productName, ShopId: shopId };
    return Object.fromEntries(Object.entries(detail).filter(([, value]) => enteredValue(value) !== null));
  },
  photos: async () => [],
});

// The evidence.

/** The store, month and product whose sales the photos prove. Without a product, they prove the sales of the store. */
export interface EvidenceOf {
  shopId: number;
  productId?: number | null;
  productName?: string | null;
  year: number;
  /** January is 1. */
  month: number;
}

const evident: Endpoint<UploadReply> = {
  method: 'POST',
  address: URL_UPLOAD_EVIDENT,
  failure: (error) => ({ status: 0, messeger: String(error) }),
};

/** The evidence whose files the server does not have. */
export async function getPhotoEvident({ shopId, productId, productName }: Omit<EvidenceOf, 'year' | 'month'>) {
  const photoType = productId ? `EVIDENT_${productName}` : 'EVIDENT_FULL';
  const photos = await photosOf({ reportId: 0, shopId, photoType, unsent: 'file' });
  return photos.filter(({ photoPath }) => photoPath !== 'undefined');
}

/**
 * Registers the evidence of a month. `count` gets the number of photos that the server has accepted. `uploadPhoto`
 * sends their files.
 */
export async function uploadEvident(
  filter: EvidenceOf,
  tell: (text: string) => unknown,
  count: (photos: number) => unknown,
): Promise<void> {
  const photos = await getPhotoEvident(filter);
  if (!photos.length) {
    tell('Hình ảnh xác minh số bán đã được gửi hết');
    return;
  }
  const photoDate = dayjs(new Date(filter.year, filter.month - 1)).format('YYYYMMDD');
  const records = photos.map((photo) => ({ ...photoRecord(photo, photo.accuracy), photoDate }));
  const reply = await request(evident, { body: { WorkDate: String(today()), Photos: JSON.stringify(records) } });
  tell(textOf(reply));
  if (reply.status) count(isAccepted(evident, reply) ? photos.length : 0);
}

export const uploadPhoto = async (filter: EvidenceOf) => uploadAllDataPhoto(await getPhotoEvident(filter));

// What the server asks about sales that it has.

const listAt = (address: string) => {
  const endpoint: Endpoint<object> = { address, failure: [] };
  return async () => listIn(await request(endpoint)) ?? [];
};

/** The sales that the server takes for duplicates. */
export const fetchSellOutDuplicate = listAt(URL_SELLOUT_DUPLICATE);
/** The sales that need evidence. */
export const fetchSellOutEvident = listAt(URL_SELLOUT_EVIDENT);

const tell = (address: string, headers: Record<string, string | number>) =>
  request<object | null>({ address, failure: null }, { headers }).then(() => undefined);

export const confirmDuplicate = (ItemId: number, IsRemove: number) =>
  tell(URL_SELLOUT_DUPLICATE_CONFIRM, { ItemId, IsRemove });

export const updatePhoneNumber = (ItemId: number, PhoneNumber: string) =>
  tell(URL_SELLOUT_UPDATE_PHONE, { ItemId, PhoneNumber });

// What the screens offer to choose from.

interface BrandChoice {
  id: number | null;
  name: string | null;
  orderBy: number | null;
}

/** The own brand and those that are tracked, after the entry that stands for no choice. */
export const getCompetiorByTracking = () =>
  query<BrandChoice>(
    `SELECT 0 AS id, '--chọn--' AS name, 0 AS orderBy
     UNION ALL SELECT DISTINCT type, division, 0 FROM products WHERE type = ? AND IFNULL(division, 'null') <> 'null'
     UNION ALL SELECT DISTINCT competitorId, competitorName, orderBy FROM trackingCompetitor
     ORDER BY orderBy`,
    [_competitorId],
  );

type Filter = Partial<Record<ProductColumn, SqlValue>>;

const matching =
  <const Select extends Names>(select: Select, distinct?: true) =>
  (filter: Filter) =>
    productRows({ select, exactly: filter, withPseudo: true, distinct });

export const getListProduct = matching({
  id: 'productId',
  name: 'productName',
  type: 'type',
  division: 'division',
  categoryId: 'categoryId',
  categoryName: 'categoryName',
  subCatId: 'subCatId',
  subCategory: 'subCategory',
});

export const getSubCategoryByProduct = matching(
  { id: 'subCatId', name: 'subCategory', categoryId: 'categoryId', type: 'type' },
  true,
);

export const getListCompetitor = () => query<Row<typeof competitor>>('SELECT * FROM competitor');
