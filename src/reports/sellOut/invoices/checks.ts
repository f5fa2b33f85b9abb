import type { Check, Checks } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { isPhone, shortestNote } from '@/core/format/validation';
import { enteredValue } from '@/storage/visitRows/entered';
import { fieldsOf, hasDigitSerial, type Invoice, type InvoiceField, type InvoicePhoto, inSteps } from './invoice';

interface Facts {
  invoice: Invoice;
  photos: readonly InvoicePhoto[];
}

/** Returns why a field keeps the invoice from being sent, or false. */
type FieldRule = (invoice: Invoice, field: InvoiceField) => string | false;

const lengthOf = (value: unknown) => String(enteredValue(value) ?? '').length;
const isOneOf = (value: unknown, ...numbers: number[]) => numbers.includes(Number(value));

const of =
  (name: keyof Invoice, rule: FieldRule): FieldRule =>
  (invoice, field) =>
    field.ref_Name === name && rule(invoice, field);

/** Checked with every field, so that a wrong phone number is told first. */
const phoneIsRight: FieldRule = ({ phone }) => !!phone && !isPhone(phone) && 'Số điện thoại không đúng định dạng';

const rules: readonly FieldRule[] = [
  of('serial', ({ serial }, { isRequired }) => isOneOf(isRequired, 1, 3) && !serial && 'Số Seri không được để trống'),
  of(
    'serial',
    ({ serial }, { isRequired, numberValue }) =>
      !isOneOf(isRequired, 2, 3) &&
      !!serial &&
      serial.length !== Number(numberValue) &&
      phrase`Số Seri chưa đúng định dạng, Seri phải đủ ${numberValue} kí tự`,
  ),
  of(
    'serial',
    (invoice) =>
      hasDigitSerial(invoice) &&
      /^[a-z]+$/i.test(invoice.serial ?? '') &&
      'Số Seri chỉ chứa số và không chứa kí tự hoặc kí tự đặc biệt!',
  ),
  of(
    'itemClassify',
    ({ itemClassify }, { isRequired }) => isOn(isRequired) && !lengthOf(itemClassify) && 'Bạn chưa chọn loại hàng hoá',
  ),
  of(
    'statusVerify',
    ({ statusVerify }, { isRequired }) =>
      isOn(isRequired) && !lengthOf(statusVerify) && 'Bạn chưa chọn Trạng thái hàng hoá',
  ),
  of(
    'customer',
    ({ customer }, { isRequired, numberValue }) =>
      isOn(isRequired) &&
      (!customer || lengthOf(customer) < Number(numberValue)) &&
      phrase`Tên khách hàng ngắn, nhập ít nhất ${numberValue} ký tự`,
  ),
  of('phone', ({ phone }, { isRequired }) => isOn(isRequired) && !phone && 'Số điện thoại không được để trống'),
  phoneIsRight,
];

/** The number of new photos. For invoices that are verified in two steps, those on the server count, too. */
const countOf = ({ invoice, photos }: Facts) =>
  photos.filter(({ isPhotoSystem }) => invoice.status === inSteps || !isOn(isPhotoSystem)).length;

const fieldsHold: Check<Facts> = ({ invoice }) => {
  for (const field of fieldsOf(invoice)) {
    for (const rule of rules) {
      const text = rule(invoice, field);
      if (text) return { text, at: { field: rule === phoneIsRight ? 'phone' : field.ref_Name } };
    }
  }
};

export const submitChecks: Checks<Facts> = [
  (facts) =>
    !isOn(facts.invoice.isLockCheckImage) && !countOf(facts) && { text: 'Bạn phải chụp hình hoá đơn trước khi gửi!' },
  (facts) => {
    const { numPhoto } = facts.invoice;
    return countOf(facts) < Number(numPhoto) && { text: phrase`Số lượng hình ảnh phải tối thiểu : ${numPhoto} hình!!` };
  },
  fieldsHold,
];

export const cancelChecks: Checks<{ note: string }> = [
  ({ note }) => !note && { text: 'Bạn phải nhập ghi chú trước khi huỷ hoá đơn!' },
  ({ note }) => note.length < shortestNote && { text: 'Ghi chú phải lớn hơn 5 ký tự!' },
];
