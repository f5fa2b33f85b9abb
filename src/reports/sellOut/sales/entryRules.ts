import type { Check, Nothing, Stop } from '@/core/checks/checks';
import { today } from '@/core/format/dates';
import { isOn } from '@/core/format/read';
import { findFirstLetterPosition, phrase } from '@/core/format/text';
import { isPhone } from '@/core/format/validation';
import { enteredValue } from '@/storage/visitRows/entered';
import { type Entry, type Field, isOwnBrand, needsProduct, type Settings, storeOf, valueIn } from './fields';
import { isSoldAlready } from './serials';

/** What is checked before a sale is saved. */
export interface EntryFacts {
  fields: readonly Field[];
  entry: Entry;
  settings: Settings;
  /** How many photos the invoice has. */
  photos: number;
}

type Fault = string | Stop | Nothing;

interface Rule {
  /** The key of the field, by default every field. */
  of?: string;
  /** Not applied to sales of other brands. */
  ownOnly?: true;
  /** Returns why the sale is refused. */
  fault: (facts: EntryFacts, field: Field) => Fault | Promise<Fault>;
}

const lengthOf = (value: unknown) => String(enteredValue(value) ?? '').length;

const missing = (of: string, text: string, ownOnly?: true): Rule => ({
  of,
  ownOnly,
  fault: ({ entry }, field) => field.required === 1 && valueIn(entry, field) === null && text,
});

/** With `required` 2 or 3, a serial number can have any length. */
const wrongLength = (of: 'serial' | 'IMEI2'): Rule => ({
  of,
  fault: ({ entry }, { name, required, limit }) =>
    ![2, 3].includes(required) &&
    !!entry[of] &&
    lengthOf(entry[of]) !== limit &&
    `${name} chưa đúng định dạng, Seri phải đủ ${limit} ký tự`,
});

function wrongFormat({ entry }: EntryFacts, field: Field): Fault {
  const { name, format = {} } = field;
  const value = valueIn(entry, field);
  if (!isOn(format.isCheckCharacters) || value === null) return;
  const first = findFirstLetterPosition(String(value)) + 1;
  if (!first) return `${name} chưa đúng định dạng, Seri phải có ký tự chữ`;
  const place = Number(format.characterPosition);
  if (place > 0 && place !== first) {
    return `${name} chưa đúng định dạng, ký tự chữ phải nằm ở vị trí ${place === 1 ? 'đầu tiên' : `thứ${place}`}`;
  }
  const { numCharacters, numDigits } = format;
  const has = (count: unknown, signs: RegExp) =>
    enteredValue(count ?? null) === null || Number(count) === (String(value).match(signs)?.length ?? 0);
  return (
    !(has(numCharacters, /[a-z]/gi) && has(numDigits, /\d/g)) &&
    phrase`${name} sai định dạng, yêu cầu : ${numCharacters} Ký tự chữ cái vị trí đầu tiên và ${numDigits} ký tự số`
  );
}

const isLetters = (text: unknown) => /^[a-z]+$/i.test(String(text ?? ''));

const lookedUp = (of: 'serial' | 'IMEI2'): Rule => ({
  of,
  fault({ entry, settings }) {
    if (!entry[of] || isOn(settings.isCheckIMEI, -1)) return;
    if (isOn(settings.isOnlyNumber) && (isLetters(entry.serial) || isLetters(entry.IMEI2))) {
      return 'Số Seri chỉ chứa số và không chứa ký tự hoặc ký tự đặc biệt!';
    }
    return isSoldAlready(of, entry, settings);
  },
});

/** The rules, in the order in which they are applied to each field. */
const rules: readonly Rule[] = [
  {
    of: 'reportDate',
    fault: ({ entry }) =>
      Number(String(entry.reportDate).replaceAll('-', '')) > today() &&
      'Ngày báo cáo không được lớn hơn ngày hiện tại!',
  },
  { of: 'shop', fault: ({ entry }) => !storeOf(entry) && 'Bạn chưa chọn cửa hàng.' },
  {
    of: 'products',
    ownOnly: true,
    fault: ({ entry, settings }) =>
      needsProduct(settings) && !(Number(entry.productId) >= 1) && 'Bạn chưa chọn sản phẩm bán',
  },
  {
    of: 'customer',
    fault: ({ entry }, { required, limit }) =>
      required === 1 && lengthOf(entry.customer) < (limit ?? 0) && `Tên khách hàng ngắn, nhập ít nhất ${limit} ký tự`,
  },
  { of: 'quantity', fault: ({ entry }) => !(Number(entry.quantity) >= 1) && 'Số lượng không hợp lệ' },
  {
    of: 'quantity',
    fault: ({ entry }, { limit }) =>
      Number(entry.quantity) > (limit ?? 0) && `Số lượng không hợp lệ, số lượng lớn hơn cho phép ${limit ?? 0}`,
  },
  missing('price', 'Giá không được để trống', true),
  missing('statusVerify', 'Bạn chưa chọn trạng thái đơn hàng'),
  missing('itemClassify', 'Bạn chưa chọn loại hàng hoá'),
  missing('promotionType', 'Bạn chưa chọn loại khuyến mãi'),
  missing('taxCode', 'Bạn chưa nhập mã số thuế.'),
  missing('email', 'Bạn chưa nhập Email.'),
  {
    of: 'email',
    fault: ({ entry }, { required }) =>
      required === 1 && !/^\S+@\S+\.\S+$/.test(entry.email ?? '') && 'Định dạng email không chính xác!',
  },
  missing('paymentMethod', 'Bạn chưa chọn phương thức thanh toán.'),
  missing('phone', 'Số điện thoại không được để trống', true),
  {
    fault: ({ entry }) =>
      !!entry.phone && !isPhone(entry.phone) && { text: 'Số điện thoại không đúng định dạng', at: { field: 'phone' } },
  },
  {
    of: 'serial',
    fault: ({ entry }, { required }) => [1, 3].includes(required) && !entry.serial && 'Số Seri không được để trống',
  },
  wrongLength('serial'),
  wrongLength('IMEI2'),
  { fault: wrongFormat },
  lookedUp('serial'),
  lookedUp('IMEI2'),
  {
    of: 'IMEI2',
    fault: ({ entry, settings }) =>
      !isOn(settings.isMismatched) && !!entry.serial && entry.IMEI2 === entry.serial && '2 số serial phải khác nhau!',
  },
  {
    of: 'photo',
    ownOnly: true,
    fault: ({ photos }, { required, limit }) =>
      required === 1 && !photos && `Bạn chưa chụp hình ảnh hoá đơn, số lượng cần chụp là ${limit ?? 1}`,
  },
  {
    of: 'photo',
    ownOnly: true,
    fault: ({ photos }, { required, limit }) =>
      required === 1 && photos < (limit ?? 0) && `Số lượng hình ảnh hoá đơn cần chụp không đủ ${photos}/${limit}`,
  },
];

/** The check before a sale is saved. It reports the first fault, field by field. */
export const entryIsRight: Check<EntryFacts> = async (facts) => {
  for (const field of facts.fields) {
    for (const { of = field.key, ownOnly, fault } of rules) {
      if (of !== field.key || (ownOnly && !isOwnBrand(facts.entry))) continue;
      const found = await fault(facts, field);
      if (!found) continue;
      const stop = typeof found === 'string' ? { text: found } : found;
      return { by: 'toast', title: 'Lỗi', at: { field: field.key }, ...stop };
    }
  }
};
