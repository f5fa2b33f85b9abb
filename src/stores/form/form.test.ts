/*
 * Runs the functions behind the store form on small cases: the change that a text or a pick makes,
 * the options of a multiple choice, the check before sending and the record of a known store.
 * Cases spread their own values over one blank `store`, so a member that a case doesn't name has
 * its blank value.
 */
import { creating, pickChange, pressed, textChange, updating } from './changes';
import { checkInput } from './checkInput';
import { choicesOf, type StoreFormField } from './fields';
import { knownStore, newStore } from './record';

const store = newStore('SM.');

// Creating keeps a phone text as typed, while updating strips it to its digits. Twelve digits are
// refused when a number is already there, so the phone stays '090'. A frequency takes the number
// out of the text, and 0 if there is none.
test.each([
  [creating, '0903 12-34', 'phone', { phone: '0903 12-34' }],
  [updating, '0903 12-34', 'phone', { phone: '09031234' }],
  [updating, '123456789012', 'phone', { phone: '090' }],
  [updating, ' 7 lần', 'frequency', { frequency: 7 }],
  [creating, 'nhiều', 'frequency', { frequency: 0 }],
  [updating, 'A1', 'taxCode', { taxCode: 'A1' }],
])('%j: the text %j as %s', (mode, text, code, change) => {
  expect(textChange(mode, { ...store, phone: '090' }, text, code)).toEqual(change);
});

test('a long number may be pasted into an empty phone field', () => {
  // The phone of `store` is null, so the twelve digits that were refused over '090' are accepted
  // here.
  expect(textChange(updating, store, '123456789012', 'phone')).toEqual({ phone: '123456789012' });
});

// A new dealer in an update resets `supType` to '[]'. Otherwise `choicesOf` would go on returning
// the saved options of the former dealer. A region pick sets the names of absent levels to null
// and leaves `regionId` out, and an unknown code changes nothing.
test.each([
  [creating, 'dealerName', { itemName: 'Sorami', dealerId: 5 }, { dealerId: 5, dealerName: 'Sorami' }],
  [updating, 'dealerName', { itemName: 'Sorami', dealerId: 5 }, { dealerId: 5, dealerName: 'Sorami', supType: '[]' }],
  [creating, 'frequencyValue', { itemName: 'F4', itemValue: 4 }, { frequency: 4, frequencyValue: 'F4' }],
  [
    creating,
    'shopAddress',
    { regionId: 5, regionName: 'Nam', provinceCode: 79, provinceName: 'Sài Gòn', districtCode: null, townCode: null },
    {
      provinceCode: 79,
      provinceName: 'Sài Gòn',
      districtCode: null,
      districtName: null,
      townCode: null,
      townName: null,
    },
  ],
  [creating, 'other', { itemName: 'Sorami' }, {}],
])('%j: a pick of %s', (mode, code, option, change) => {
  expect(pickChange(mode, option, code)).toEqual(change);
});

/**
 * Required unless a case says otherwise. The code doubles as the name, so it shows up in the
 * expected messages.
 */
const field = (ref_Code: string, more: Partial<StoreFormField> = {}): StoreFormField => ({
  ref_Name: 'itemInput',
  ref_Code,
  itemName: ref_Code,
  isRequired: 1,
  ...more,
});

test('a multiple choice offers the options of the dealer, and keeps them once one is pressed', () => {
  const options = [
    { itemName: 'Nam', dealerName: 'Sorami' },
    { itemName: 'Bắc', dealerName: 'Namisa' },
  ];
  const asked = field('supType', { filterList: 'dealerName', dataItem: JSON.stringify(options) });
  const ofDealer = { ...store, dealerName: 'Sorami' };
  expect(choicesOf(ofDealer, asked)).toEqual([options[0]]);
  const once = pressed(choicesOf(ofDealer, asked), 0);
  // The dealer is null here, yet the option comes back, because saved options win over those of
  // `dataItem`.
  expect(choicesOf({ ...store, supType: JSON.stringify(once) }, asked)).toEqual([{ ...options[0], isChoose: 1 }]);
  // A second press keeps the option with `isChoose` 0 instead of removing it.
  expect(pressed(once, 0)).toEqual([{ ...options[0], isChoose: 0 }]);
  expect(choicesOf(ofDealer, { ...asked, filterList: null })).toEqual([]);
});

const wrongPhone = { phone: 'gọi sau' };
const place = { provinceCode: 0, districtCode: 5 };

const fine: [undefined, undefined] = [undefined, undefined];

// A blank ' ' passes as an entry, but a frequency of 0 is missing. The wrong phone is reported at
// 'phone' although just the name and email are asked for, and it passes when `supType` is the one
// field.
test.each<[object, StoreFormField[], typeof fine | [text: string, field: string]]>([
  [{}, [field('shopName', { isRequired: 0 })], fine],
  [{}, [field('shopName')], ['Vui lòng nhập shopName', 'shopName']],
  [{ shopName: ' ' }, [field('shopName')], fine],
  [{ frequency: 0 }, [field('frequency')], ['Vui lòng nhập frequency', 'frequency']],
  [{ supType: '[]' }, [field('supType')], ['Vui lòng nhập supType', 'supType']],
  [{ warehouseName: 'Kho 1' }, [field('warehouse')], fine],
  [{}, [field('shopAddress')], ['Vui lòng chọn Tỉnh/Thành phố', 'shopAddress']],
  [place, [field('shopAddress'), field('shopName')], ['Vui lòng chọn Phường/Xã', 'shopAddress']],
  [
    { shopName: 'A', ...wrongPhone },
    [field('shopName'), field('email')],
    ['Số điện thoại không đúng định dạng', 'phone'],
  ],
  [{ supType: '[{}]', ...wrongPhone }, [field('supType')], fine],
])('%j, checked by %j: %s', (values, fields, fault) => {
  const stop = checkInput(fields, { ...store, ...values });
  expect([stop?.text, stop?.at?.field]).toEqual(fault);
});

test('a known store has only those values of the server that the form uses', () => {
  const info = { shopName: 'Sorami', level: 'A', supType: null, frequency: 3, editableArea: '1' };
  expect(knownStore(5, 'HCM5', info)).toMatchObject({
    shopId: 5,
    shopName: 'Sorami',
    supType: '[]',
    frequency: 3,
    idStore: null,
    latitude: 0,
    editableProvince: false,
    editableArea: true,
  });
  // `toMatchObject` ignores extra members, so the absence of `level` needs its own check.
  expect(knownStore(5, 'HCM5', info)).not.toHaveProperty('level');
});
