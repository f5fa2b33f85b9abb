import type { Checks, Stop } from '@/core/checks/checks';
import { checkIMEI } from '@/core/request/common';
import { textOf } from '@/core/request/reply';
import { CheckIMEISellout } from '@/storage/sellOut/sales';
import { type ChecklistRow, isComplete } from './checklist';
import type { Entry } from './entry';
import type { Selection } from './selection';

interface Facts {
  entry: Entry;
  selection: Selection;
  checklist: readonly ChecklistRow[];
  /** The sale from which the form started. Its serial is not checked again. */
  base?: { imeI1?: string | null; productId?: number | null };
  /** Serials of sales that got no answer. The server may know them from this very sale. */
  tried: readonly (string | undefined)[];
}

const toast = (text: string, field?: keyof Entry): Stop => ({ text, by: 'toast', at: { field } });

export const checks: Checks<Facts> = [
  ({ selection }) => !selection.product && toast('Bạn chưa nhập sản phẩm bán'),
  ({ entry: { contactName } }) =>
    !!contactName && contactName.length < 5 && toast('Tên khách hàng ngắn, nhập ít nhất 5 ký tự', 'contactName'),
  ({ entry }) => !(Number(entry.quantity) >= 1) && toast('Số lượng không hợp lệ', 'quantity'),
  ({ entry: { phone } }) =>
    !!phone &&
    ![10, 11].includes(phone.length) && {
      text: 'Số điện thoại không hợp lệ (nhập 10 hoặc 11 số)',
      at: { field: 'phone' },
    },
  async ({ entry: { imeI1 }, selection, base, tried }) => {
    const isKnown = base && imeI1 === base.imeI1 && selection.product?.productId === base.productId;
    if (!imeI1 || isKnown || tried.includes(imeI1)) return;
    const at = { field: 'imeI1' };
    if (imeI1.length < 10) return toast(`Vui lòng nhập số IMEI gồm 10 ký tự. ${imeI1}`, 'imeI1');
    if ((await CheckIMEISellout(imeI1)).length) return { text: 'Số IMEI này đã nhập rồi vui lòng nhập lại.', at };
    const [refusal] = (await checkIMEI(imeI1)) ?? [];
    return refusal && toast(textOf(refusal), 'imeI1');
  },
  ({ checklist }) => !isComplete(checklist) && toast('Bạn chưa chọn hết thông tin mua hàng'),
];
