import { jsonIn } from '@/core/format/read';
import { MessageInfo } from '@/core/overlay/dialogs';
import { type ApiReply, isAccepted, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { PhotoInfo } from '@/core/state/types';
import { holding } from '@/core/view/unsaved';
import { serverPath } from '../photos/address';
import { getPhotosByGuiIdUpload } from '../photos/photoReads';
import { markRecordsSent } from '../photos/photoWrites';
import { uploadAllDataPhoto } from '../send/photoFiles';

type Text = string | null;

/** The part of an invoice that is sent back after the user has verified it. */
export interface Invoice {
  detailId: number;
  shopId: number;
  /** Links the invoice to its photos on the phone. */
  guiId: Text;
  imeiStatus?: number | Text;
  serial?: Text;
  note?: Text;
  customer?: Text;
  address?: Text;
  phone?: Text;
  itemClassify?: Text;
  statusVerify?: Text;
  promotionType?: Text;
}

type InvoicePhoto = Partial<PhotoInfo>;

/** What is done with an invoice. */
export type InvoiceEnd = 'submit' | 'cancel';

const list: Endpoint<ApiReply> = {
  address: 'sellouts/listselloutverify',
  failure: ({ message }) => ({ statusId: 0, messager: message }),
};

/**
 * The reply with the invoices of a month; January is 1. If the server replies without any, the user is told and the
 * result is null.
 */
export async function GetListSelloutVerify(month: number, year: number): Promise<ApiReply | null> {
  const reply = await request(list, { headers: { month, year } });
  if (!reply.statusId || jsonIn(reply.data)) return reply;
  MessageInfo('Có lỗi xảy ra khi lấy dữ liệu!');
  return null;
}

const item: Endpoint<UploadReply> = {
  method: 'POST',
  address: 'sellouts/senditemselloutverify',
  twice: true,
  failure: ({ message }) => ({ status: 0, messeger: message }),
};

/** Sends an invoice. `note` is the reason for cancelling it. */
export const SendSelloutVerify = (invoice: Invoice, photos: InvoicePhoto[], typeSend: InvoiceEnd, note?: string) =>
  request(item, {
    body: {
      detailId: invoice.detailId,
      imeiStatus: invoice.imeiStatus,
      serial: invoice.serial,
      note: typeSend === 'submit' ? invoice.note : note,
      jsonPhoto: JSON.stringify(
        photos.map((photo) => ({ ...photo, photoPath: serverPath(photo.photoDate, photo.photoPath) })),
      ),
      customer: invoice.customer ?? '',
      address: invoice.address ?? '',
      phone: invoice.phone ?? '',
      typeSend,
      itemClassify: invoice.itemClassify,
      statusVerify: invoice.statusVerify,
      promotionType: invoice.promotionType,
    },
  });

const arrives = (photo: PhotoInfo) =>
  new Promise<boolean>((resolve) => {
    void uploadAllDataPhoto(
      [photo],
      () => resolve(true),
      () => resolve(false),
    );
  });

/**
 * Sends an invoice after the files of its photos. If a photo fails, the invoice is not sent. To cancel an invoice, no
 * files are sent.
 */
export async function SendAllVerify(
  invoice: Invoice,
  photos: InvoicePhoto[],
  typeSend: InvoiceEnd,
  note: string | undefined,
  answer: (reply: UploadReply) => unknown,
): Promise<void> {
  const named = new Set(photos.map(({ id }) => id));
  const unsent = typeSend === 'submit' ? await getPhotosByGuiIdUpload(invoice.guiId, invoice.shopId) : [];
  const waiting = unsent.filter(({ id }) => named.has(id));
  // A restart may cut off files, which each start goes on with, but it would lose the invoice.
  const arrived = await holding(Promise.all(waiting.map(arrives)));
  if (!arrived.every(Boolean)) {
    await answer({ status: 500, messeger: 'Xảy ra lỗi khi gửi hình!' });
    return;
  }
  const reply = await holding(SendSelloutVerify(invoice, photos, typeSend, note));
  if (isAccepted(item, reply)) await markRecordsSent(waiting);
  await answer(reply);
}
