/*
 * Goes through the required fields in their given order and returns a toast for the first that
 * fails, or undefined if none does.
 */
import type { Stop } from '@/core/checks/checks';
import { isValid } from '@/core/format/numbers';
import { isOn } from '@/core/format/read';
import { isPhone } from '@/core/format/validation';
import { entryOf, type StoreFormField } from './fields';
import type { NewStoreItem } from './record';

const levels = [
  ['provinceCode', 'Vui lòng chọn Tỉnh/Thành phố'],
  ['districtCode', 'Vui lòng chọn Quận/Huyện'],
  ['townCode', 'Vui lòng chọn Phường/Xã'],
] as const;

/** Returns the first missing or wrong entry, in the order of the fields. */
export function checkInput(fields: readonly StoreFormField[], store: NewStoreItem): Stop | undefined {
  const stop = (text: string, field: string): Stop => ({ text, by: 'toast', title: 'Thông báo', at: { field } });
  for (const { ref_Code, itemName } of fields.filter(({ isRequired }) => isOn(isRequired))) {
    if (ref_Code === 'shopAddress') {
      // The first missing level wins. A code of 0 counts as chosen: with province 0, district 5
      // and no town, the user is asked for the town.
      const missing = levels.find(([code]) => !isValid(store[code]));
      if (missing) return stop(missing[1], ref_Code);
      continue;
    }
    const value = entryOf(store, ref_Code);
    const isMissing = !value || (ref_Code === 'supType' && value === '[]');
    if (isMissing) return stop(`Vui lòng nhập ${itemName}`, ref_Code);
    // The phone is checked along with other filled fields, so a wrong one is reported even if no
    // phone field is required.
    if (ref_Code !== 'supType' && store.phone && !isPhone(store.phone)) {
      return stop('Số điện thoại không đúng định dạng', 'phone');
    }
  }
}
