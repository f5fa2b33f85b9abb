import { agrees, online, runChecks } from '@/core/checks/checks';
import { MessageInfo } from '@/core/overlay/dialogs';
import { statusOf, textOf } from '@/core/request/reply';
import { type InvoiceEnd, SendAllVerify } from '@/storage/sellOut/verification';
import { accepted, type Invoice, type InvoicePhoto } from './invoice';

const ends = { submit: 'gửi lại', cancel: 'huỷ' };

/** Asks the user and sends an invoice. Returns the changed invoice, or undefined if it was not accepted. */
export async function sendInvoice(
  invoice: Invoice,
  photos: readonly InvoicePhoto[],
  end: InvoiceEnd,
  note?: string,
): Promise<Invoice | undefined> {
  const isSure = agrees('Chú ý', `Bạn có chắc chắn muốn ${ends[end]} hoá đơn?`);
  if (!(await runChecks([isSure, online('info')], undefined))) return;
  let sent: Invoice | undefined;
  await SendAllVerify(invoice, [...photos], end, note, (reply) => {
    if (statusOf(reply) === 200) sent = accepted(invoice, end, photos);
    MessageInfo(textOf(reply) || 'Không gửi được hoá đơn, vui lòng thử lại');
  });
  return sent;
}
