import { type Checks, online } from '@/core/checks/checks';
import { removeDuplicate } from '@/core/format/lists';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { DisplayedProduct } from '@/storage/display/products';
import { enoughPhotos, firstShort, inLines, photosBySettings } from '../../kit/rules/photos';
import { breaks, eachRow, has, isPositive, lacks, someRow } from '../../kit/rules/rows';
import { nothing } from '../../kit/rules/usual';
import { type DisplayFacts, ofProducts } from '../frame/checks';
import { sureOfNewDisplays } from '../frame/newDisplays';
import { type BrandSettings, leastPrice } from './settings';

export const isEntered = ({ quanity, quantityStock, price, fsmValue }: DisplayedProduct) =>
  [quanity, quantityStock, price, fsmValue].some(has);

const categoriesOf = ({ products }: DisplayFacts) =>
  removeDuplicate(products, 'categoryName').map(({ categoryName }) => ({
    key: categoryName ?? '',
    name: categoryName,
  }));

const say =
  (title: string, text: string, end = '') =>
  ({ productName, categoryName, division }: DisplayedProduct) => ({
    text: phrase`${text} ${productName} - ${categoryName} - ${division}${end}`,
    title,
  });

/** What is tested before the products of all brands are sent. */
export function checksOf(settings: BrandSettings): Checks<DisplayFacts> {
  const { isConstraint, image, ImageByList, isUseStock, isConstraintPrice } = settings;
  const step = leastPrice(settings);
  const needsPhotos = isOn(isConstraint);
  const byCategory = { isConstraint, ImageByList, isTakeByCate: 1, isTakeTemplate: 1 };
  const isDisplayed = ({ quanity }: DisplayedProduct) => isPositive(quanity);
  return [
    needsPhotos &&
      image === 0 &&
      enoughPhotos((facts) => photosBySettings(byCategory, categoriesOf(facts)), firstShort),
    ofProducts(
      someRow(isEntered, {
        text: 'Hoàn thành báo cáo trước khi gửi dữ liệu lên hệ thống',
        title: 'Dữ liệu báo cáo',
      }),
    ),
    ofProducts(
      eachRow(
        breaks('price', { min: step, step }, say('Giá sản phẩm', 'Giá sản phẩm', ' sai định dạng')),
        lacks('price', say('Giá', 'Chưa nhập giá'), ({ fsmValue }) => isPositive(fsmValue)),
        lacks(
          'quanity',
          say('Số lượng', 'Chưa nhập số lượng'),
          ({ price, quantityStock }) => isPositive(price) || has(quantityStock),
        ),
        [1, 2].includes(Number(isConstraintPrice)) &&
          lacks('price', say('Giá', 'Đã nhập số lượng, chưa nhập giá.'), isDisplayed),
        isOn(isUseStock, 2) && lacks('quantityStock', say('Giá', 'Đã nhập số lượng, chưa nhập tồn kho.'), isDisplayed),
      ),
      isEntered,
    ),
    ofProducts(someRow(({ quanity }) => has(quanity), nothing)),
    needsPhotos && Number(image) > 0 && enoughPhotos(() => photosBySettings({ isConstraint, image }), inLines),
    sureOfNewDisplays(settings, Number(settings.numCheckProduct) || 1),
    online('toast'),
  ];
}
