import { dayjs } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { deliver } from '@/core/request/ask';
import { type ApiReply, isAccepted, textOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { PhotoInfo } from '@/core/state/types';
import { query } from '../database';
import { markNamedSent } from '../photos/photoWrites';
import type { photoRecord } from '../send/photoEntries';
import { PostFile } from '../send/photoFiles';

/** A sale that is made, corrected or deleted at the server. */
export interface SaleDetail {
  ProductId: number | null | undefined;
  ProductCode: string | null | undefined;
  Quantity: number | null;
  CustName: string | null;
  CustPhone: string | null;
  CustAddress: string | null;
  Price?: number | null;
  Note: string | null;
  IMEI1: string | null;
  /** 0 for a new sale. Missing if the sale was made from remembered details. */
  Id?: number;
  IsDelete?: 1;
}

export interface OnlineSellOut {
  ShopId: number | null | undefined;
  /** "YYYY-MM-DD". */
  SellDate: string;
  /** JSON: a list of one `SaleDetail`. */
  Details: string;
  /** JSON: the chosen rows of the purchase checklist, which come back as `customerInfo`. */
  Photos: string;
}

/** A sale that the server has. */
export interface OnlineSellOutRow {
  id: number;
  productId: number;
  productCode: string | null;
  category: string | null;
  subCategory: string | null;
  segment: string | null;
  subSegment: string | null;
  contactName: string | null;
  phone: string | null;
  address: string | null;
  imeI1: string | null;
  price: number | null;
  quantity: number | null;
  note: string | null;
  customerInfo: string | null;
}

/** The evidence of a sale as it is sent. Members that the user has not set are left out. */
export interface EvidenceUpload {
  saleId: number;
  /** JSON: the details by their codes. */
  itemUpdate: string;
  /** JSON: a list of photo records. */
  itemPhoto?: string;
  billCodeFilter?: string;
  billFromLink?: string;
  note?: string;
  isCancel?: 0 | 1;
  statusVerify?: string;
  isNotVerify?: 0 | 1;
}

const unreachable = 'Lỗi kết nối api';
const post: Endpoint<UploadReply> = {
  method: 'POST',
  address: 'sellouts/upload',
  failure: { status: 404, messeger: unreachable },
};
const byShop: Endpoint<ApiReply> = { address: 'sellouts/byshop', failure: { statusId: 404, messager: unreachable } };
const evidence: Endpoint<object | null> = {
  method: 'POST',
  address: 'sellouts/getevidentv2',
  twice: true,
  failure: null,
};
const uploadEvidence: Endpoint<UploadReply> = {
  method: 'POST',
  address: 'sellouts/uploadEvidentV2',
  twice: true,
  failure: (error) => ({ status: 0, messeger: `Lỗi: ${error.message}` }),
};

const evidenceTypes = ['VAT_', 'BILL_', 'CRM_', 'FSM_'];

/** Sales on the server, and the evidence that it asks for. */
export const SelloutAPI = {
  PostSellOut: (sale: OnlineSellOut) => deliver(post, { body: sale }),

  /** The sales of a store on a day. */
  GetbyShop: (shopId: number, day: Date | string) =>
    request(byShop, { headers: { shopId, soDate: dayjs(day).format('YYYYMMDD') } }),

  /**
   * Passes the sales of a month that need evidence to `told`, by dealer. If the server does not answer, `told` is not
   * called.
   */
  async getEvidentList<Dealer>(filter: object, told: (dealers: Dealer[]) => unknown): Promise<void> {
    const dealers = listIn<Dealer>(await request(evidence, { body: filter }));
    if (dealers) await told(dealers);
  },

  /** Passes all evidence photos whose records are not sent yet. */
  checkPhotoEvident: async (told: (photos: PhotoInfo[]) => unknown) =>
    told(
      await query<PhotoInfo>(
        `SELECT * FROM photos WHERE dataUpload <> 1 AND (${evidenceTypes.map(() => 'INSTR(photoType, ?) = 1').join(' OR ')})`,
        evidenceTypes,
      ),
    ),

  /** Sends evidence. After an acceptance, its photos are marked as sent and their files are sent. */
  async UploadDataEvident(entries: EvidenceUpload[], told: (text: string, isSent: boolean) => unknown): Promise<void> {
    const reply = await request(uploadEvidence, { body: entries });
    const isSent = isAccepted(uploadEvidence, reply);
    if (isSent) {
      const records = entries.flatMap(({ itemPhoto }) => listIn<ReturnType<typeof photoRecord>>(itemPhoto) ?? []);
      for (const { shopId, photoDate, photoType, reportId, photoName } of records) {
        await markNamedSent({ shopId, photoDate, photoType, reportId, photoName });
      }
      await PostFile();
    }
    await told(textOf(reply), isSent);
  },

  PostFile,
};
