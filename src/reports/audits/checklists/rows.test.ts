import { answered, type Display, hasPhotos, itemsOf, photoGroupsOf } from './rows';

const item = (CategoryName: string, RefId: number, least: number) => ({
  CategoryName,
  RefId,
  RefName: `Kệ ${RefId}`,
  ItemName: 'Số mẫu',
  ImageList: [{ code: `7_${RefId}`, numberIMG: least }],
});
const displays: Display[] = [
  { DisplayId: 7, DisplayName: 'Hè', DataDetail: [item('Tivi', 1, 2), item('Tivi', 1, 2), item('Tivi', 2, 1)] },
  { DisplayId: 8, DisplayName: 'Tết', DataDetail: [item('Tivi', 1, 2)] },
  { DisplayId: 9, DisplayName: 'Thu' },
];

test('an answer changes only its item, and the first item of each reference is marked', () => {
  const changed = answered(displays, [{ key: '7_1' }], { itemValue: 0 });
  expect(itemsOf(changed).map(({ itemValue }) => itemValue)).toEqual([undefined, 0, undefined, undefined]);
  expect(changed[0]?.DataDetail).toMatchObject([{ isParent: true }, { isParent: false }, { isParent: true }]);
  expect(changed[2]).toEqual(displays[2]);
});

test('a category has the photo groups of all its references', () => {
  const items = itemsOf(displays);
  expect(photoGroupsOf(items, items[0] as never).map(({ code }) => code)).toEqual(['7_1', '7_2']);
});

const short = 'Vui lòng chụp đủ hình ảnh Hè - Tivi/Kệ 1 (Tối thiểu 2 tấm)';
test.each<[string, object, photos: string[], refusal: string | null]>([
  ['nothing without a value', { itemValue: null }, [], null],
  ['nothing for a comment', { remarkValue: 'Đẹp' }, [], null],
  ['photos for a 0', { itemValue: 0 }, [], short],
  ['photos of the reference itself', { itemValue: 3 }, ['7_1', '7_2', '8_1'], short],
  ['no more than the minimum', { itemValue: 3 }, ['7_1', '7_1'], null],
])('a reference needs %s', async (_, answer, photos, refusal) => {
  const items = itemsOf(answered(displays, [{ key: '7_1' }], answer));
  const stop = await hasPhotos({ items, photos: photos.map((photoType) => ({ photoType })) });
  expect(stop ? stop.text : null).toBe(refusal);
});
