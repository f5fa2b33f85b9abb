import { type Check, type Checks, online, type Stop, type Voice } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { noNetwork } from '@/core/network/network';
import { _competitorId } from '@/editions/config';
import { groupsOf } from '@/photos/report/groups';
import { isPhotoNoData } from '@/storage/display/products';
import { enoughPhotos, inLines, photosBySettings, withNumbers } from '../../kit/rules/photos';
import { among, breaks, eachRow, has, isPositive, lacks, someRow } from '../../kit/rules/rows';
import { amount, lastQuestion, nothing, sureToSend } from '../../kit/rules/usual';
import type { DisplayFacts, EnteredRow } from '../frame/checks';
import type { DisplaySettings } from '../frame/settings';

/** The categories of the products. The type of a photo contains the `key` of its category. */
const categoriesOf = (products: readonly Pick<EnteredRow, 'categoryName'>[]) =>
  [...new Set(products.map(({ categoryName }) => categoryName ?? ''))].map((name) => ({ key: name, name }));

// For the report that has a place in the store for each product.

const inCategory = (text: string) => {
  return ({ categoryName, productName }: EnteredRow) => ({
    text: phrase`${text} - Ngành hàng : ${categoryName} - sản phẩm: ${productName}`,
    title: 'Thông báo',
  });
};
const ofBrand = (text: string) => {
  return ({ division, categoryName, productName }: EnteredRow) => ({
    text: phrase`${text} Hãng: ${division}     - Loại : ${categoryName}     - sản phẩm: ${productName}`,
    title: 'Thông báo',
  });
};

export const checksWithPlaces = (settings: DisplaySettings): Checks<DisplayFacts> => [
  someRow(() => true, nothing),
  [2, 3].includes(Number(settings.isConstraintPrice)) &&
    eachRow(
      lacks('quanity', inCategory('Bạn chọn khu vực trưng bày nhưng chưa nhập số lượng.'), ({ displayArea }) =>
        has(displayArea),
      ),
    ),
  [1, 2].includes(Number(settings.isConstraintPrice)) &&
    eachRow(lacks('price', inCategory('Bạn nhập số lượng nhưng chưa nhập giá.'), ({ quanity }) => has(quanity))),
  eachRow(among(({ quanity }) => has(quanity), breaks('price', amount, ofBrand('Vui lòng nhập giá đúng định dạng.')))),
  eachRow(lacks('quanity', ofBrand('Bạn đã nhập giá nhưng chưa nhập số lượng.'), ({ price }) => isPositive(price))),
  someRow(({ quanity }) => has(quanity), nothing),
  // Without `image`, photos are optional.
  has(settings.image) &&
    enoughPhotos(
      ({ products }) =>
        photosBySettings({ ...settings, isTakeByCate: 1, isTakeTemplate: 1, imageByCate: 0 }, categoriesOf(products)),
      (missing) => (missing[0]?.category ? { text: withNumbers(missing[0]) } : inLines(missing)),
    ),
  ...lastQuestion,
];

// For the reports with quantities and prices only.

const connected = online('toast', noNetwork, 'Kết nối mạng');
const incomplete: Stop = {
  text: 'Hoàn thành báo cáo trước khi gửi dữ liệu lên hệ thống',
  title: 'Dữ liệu báo cáo',
};

/** How a report shows a refusal, and how the refusal names the category. */
interface Manner {
  by: Voice;
  place: (row: Pick<EnteredRow, 'categoryName' | 'division'>) => string;
  /** The only brand of the report. Default: it has all brands. */
  brandId?: number;
}

const pricesHold = ({ isPrice }: DisplaySettings, { by, place }: Manner) => {
  const say = (title: string, before: string, after = '') => {
    return (row: EnteredRow): Stop => ({ text: phrase`${before} ${row.productName} ${place(row)}${after}`, title, by });
  };
  const ofPrice = (after: string) => say('Giá sản phẩm', 'Giá sản phẩm', after);
  return eachRow<DisplayFacts>(
    isOn(isPrice) && lacks('price', ofPrice(' chưa nhập'), ({ quanity }) => isPositive(quanity)),
    breaks('price', amount, ofPrice(' sai định dạng')),
    lacks('quanity', say('Số lượng', 'Chưa nhập số lượng'), ({ price }) => isPositive(price)),
  );
};

/** Refuses photos of a category without a value. */
const noPhotosAlone = ({ place, brandId }: Manner): Check<DisplayFacts> => {
  return async ({ visit }) => {
    const categories = await isPhotoNoData(visit, visit.reportId ?? null, brandId);
    const empty = categories.find(({ countPhoto }) => countPhoto > 0);
    const text = empty && `Chưa nhập dữ liệu ${place(empty)} (Đã chụp hình nhưng chưa nhập dữ liệu)`;
    return text && { text, title: 'Dữ liệu', by: 'toast' };
  };
};

const ofEveryBrand: Manner = {
  by: 'info',
  place: ({ categoryName, division }) => phrase`ngành hàng ${categoryName} hãng ${division}`,
};

export const checksOfBrands = (settings: DisplaySettings): Checks<DisplayFacts> => [
  connected,
  someRow(() => true, incomplete),
  pricesHold(settings, ofEveryBrand),
  noPhotosAlone(ofEveryBrand),
  sureToSend,
];

const ofOwnBrand: Manner = {
  by: 'toast',
  place: ({ categoryName }) => phrase`ngành hàng ${categoryName}`,
  brandId: _competitorId,
};

const entries = ['quanity', 'price', 'fsmValue', 'quantitySuggest', 'quantityStock', 'displayArea', 'mockupValue'];
const isEntered = (row: object) => [...entries, 'tagPOPId'].some((name) => has((row as Record<string, unknown>)[name]));

/** Runs a check on the entries of the own brand only. */
const ofOwn = (check: Check<DisplayFacts>): Check<DisplayFacts> => {
  return (facts) => check({ ...facts, rows: facts.products.filter(isEntered) });
};

/** Each category with a number needs the photos of its groups. */
const photosOfCategories = ({ isConstraint, ImageByList }: DisplaySettings) =>
  enoughPhotos<DisplayFacts>(
    ({ products }) =>
      !isOn(isConstraint)
        ? []
        : categoriesOf(products.filter(({ quanity, price }) => isPositive(quanity) || isPositive(price))).map(
            (category) => ({ category, groups: groupsOf(ImageByList, category.key), by: 'is' }),
          ),
    ([short]) => ({
      text: phrase`Chưa chụp đầy đủ hình ${short?.group?.name} ngành hàng ${short?.category?.name} (${short?.taken}/${short?.needed} tấm)`,
      title: 'Hình ảnh',
    }),
  );

export const checksOfOwnBrand = (settings: DisplaySettings): Checks<DisplayFacts> => [
  connected,
  photosOfCategories(settings),
  ofOwn(someRow(() => true, incomplete)),
  ofOwn(pricesHold(settings, ofOwnBrand)),
  noPhotosAlone(ofOwnBrand),
  sureToSend,
];
