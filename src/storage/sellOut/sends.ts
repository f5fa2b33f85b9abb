/*
 * Sends sales to the server in two forms: those of a visit with photos, and those of a day
 * without. `uploading` makes both senders out of a `way` (the address, the body and the messages),
 * a function that shapes a sale, and one that finds the photos. The sender hands these to
 * `sendReport` together with the means to mark the rows, then calls `success` or `failure`
 * according to the reply. Both forms share `detailOf`, so a change there reaches both requests.
 */
import { ConvertDateFromInt } from '@/core/format/dates';
import { alertError } from '@/core/overlay/dialogs';
import { alertToast } from '@/core/overlay/toasts';
import type { UploadReply } from '@/core/request/reply';
import type { PhotoInfo } from '@/core/state/types';
import { URL_POST_SELLOUTUPLOAD, URL_POST_SELLOUTUPLOAD_DB } from '@/editions/config';
import { getAllPhotosUploaded } from '../photos/photoReads';
import { photoRecord } from '../send/photoEntries';
import { readReport } from '../send/reportRows';
import { type ReportVisit, sendReport, type Way } from '../send/sendReport';
import { sellOut } from '../tables';
import { enteredValue } from '../visitRows/entered';
import { visitDate } from '../visitRows/visitDate';
import type { Sale } from './sales';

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

/**
 * An accuracy of 0 or null becomes -1. The `guid` goes along because it ties the photo to the sale
 * whose `guiId` is the same.
 */
const evidence = (photo: PhotoInfo) => ({ ...photoRecord(photo, photo.accuracy || -1), guid: photo.guid });

const SellDate = (visit: ReportVisit) => ConvertDateFromInt(visitDate(visit), 'YYYYMMDD', 'YYYY-MM-DD');

/**
 * Both endpoints have null as their `failure`, so a request without an answer gives null and no
 * reply object.
 */
type Reply = UploadReply | null;
type Callback = (() => unknown) | null;

interface Upload {
  way: Way<Reply>;
  /** A sale as it travels. */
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
      // The rows to mark are picked by the numbers of the given sales and not by the visit, so a
      // sale that is added while the request runs is not marked along with them.
      const { markSent } = await readReport(sellOut, { sellId: sales.map(({ sellId }) => sellId) }, 'upload');
      return { data: sales.map(sent), markSent, photos: await photos(visit) };
    });
    // Runs after `sendReport` has finished. Either callback may be missing or null.
    await (isAccepted ? success : failure)?.();
  };
};

/** Sends the sales of a visit with the photos that prove them. */
export const uploadSelloutData = uploading({
  way: {
    endpoint: { method: 'POST', address: URL_POST_SELLOUTUPLOAD, failure: null },
    // `Details` and `Photos` are JSON texts inside the body, so they are encoded twice. `SellDate`
    // turns a date such as 20270101 into 2027-01-01.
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
  // Photos are looked up by store and date; the `workId` of the visit plays no part.
  photos: (visit) => getAllPhotosUploaded(0, visit.shopId, visitDate(visit)),
});

/** Sends the sales of a day, which may be of several stores. Members without a value stay out. */
export const uploadSelloutWFH = uploading({
  way: {
    endpoint: { method: 'POST', address: URL_POST_SELLOUTUPLOAD_DB, failure: null },
    body: (visit, details) => ({ SellDate: SellDate(visit), Details: JSON.stringify(details) }),
    told: toldAs('Chưa gửi được dữ liệu SS'),
  },
  // The price goes as 0 here, whatever the sale has. Each sale names its own store, as the body
  // has no `ShopId`.
  sent: (sale) => {
    const { productId, productName, shopId } = sale;
    const detail = { ProductId: productId, ...detailOf(sale, 0), ProductName: productName, ShopId: shopId };
    // Drops null, empty texts and the text 'null', but keeps the number 0, so `Price` remains.
    return Object.fromEntries(Object.entries(detail).filter(([, value]) => enteredValue(value) !== null));
  },
  photos: async () => [],
});
