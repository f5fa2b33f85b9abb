import type { Check, Checks } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { ListInput } from '../../kit/rules/entries';
import { enoughPhotos, inLines, photosBySettings } from '../../kit/rules/photos';
import { among, breaks, eachRow, has, isPositive, lacks, someRow } from '../../kit/rules/rows';
import { amount, bonus, lastQuestion, nothing, ofProduct } from '../../kit/rules/usual';
import type { DisplayFacts, EnteredRow } from '../frame/checks';
import type { DisplaySettings } from '../frame/settings';

/** Every product of the own brand needs a complete entry. */
const allProducts = (isComplete: (row: EnteredRow) => boolean, what: string): Check<DisplayFacts> => {
  return ({ rows, products }) => {
    const complete = new Set(rows.filter(isComplete).map(({ productId }) => productId));
    const row = products.find(({ productId }) => !complete.has(productId));
    const text = `Vui lòng nhập số lượng ${what} tất cả sản phẩm trước khi gửi!`;
    return row && { text, by: 'toast', at: { row, field: 'quanity' } };
  };
};

const wrongPrice = ofProduct('Vui lòng nhập giá đúng định dạng.');

const enoughOfSettings = (settings: DisplaySettings) =>
  enoughPhotos<DisplayFacts>(() => photosBySettings(settings), inLines);

/** What is tested before the numbers that a report asks for are sent. */
export function checksOf(inputs: readonly ListInput[], settings: DisplaySettings): Checks<DisplayFacts> {
  const asks = (column: keyof EnteredRow) => inputs.some(({ displayType }) => displayType === column);
  const { checkAllProduct, checkStock } = settings;
  return [
    someRow(() => true, nothing),
    isOn(checkAllProduct) &&
      (isOn(checkStock)
        ? allProducts(({ quanity, quantityStock }) => has(quanity) && has(quantityStock), 'trưng bày, tồn kho')
        : allProducts(() => true, 'trưng bày')),
    eachRow(
      among(
        ({ quanity }) => has(quanity),
        breaks('price', amount, wrongPrice),
        asks('fsmValue') && breaks('fsmValue', bonus, wrongPrice),
      ),
    ),
    asks('fsmValue') &&
      eachRow(
        lacks('price', ofProduct('Bạn đã nhập Tiền thưởng nhưng chưa nhập Giá .'), ({ fsmValue }) =>
          isPositive(fsmValue),
        ),
      ),
    eachRow(
      lacks(
        'quanity',
        ofProduct('Bạn đã nhập Giá nhưng chưa nhập số lượng.'),
        (row) => isPositive(row.price) || (asks('fsmValue') && isPositive(row.fsmValue)),
      ),
    ),
    eachRow(
      lacks('quanity', ofProduct('Bạn chưa nhập số lượng trưng bày.'), (row) =>
        (['quantityStock', 'quantitySuggest'] as const).some((column) => asks(column) && has(row[column])),
      ),
    ),
    someRow(({ quanity }) => has(quanity), nothing),
    enoughOfSettings(settings),
    ...lastQuestion,
  ];
}

const ofCategory = (text: string, { productName, categoryName }: EnteredRow) =>
  phrase`${text} ${productName} ngành hàng ${categoryName}`;

/**
 * Like `checksOf`, but each product is checked by all rules before the next one, and the settings may allow an empty
 * report.
 */
export function checksByProduct(settings: DisplaySettings): Checks<DisplayFacts> {
  const mustHaveRows = !isOn(settings.isDisplayBlank);
  const wrong = (row: EnteredRow) => ({
    text: `${ofCategory('Giá sản phẩm', row)} sai định dạng`,
    title: 'Giá sản phẩm',
  });
  return [
    mustHaveRows &&
      someRow(() => true, {
        text: 'Hoàn thành báo cáo trước khi gửi dữ liệu lên hệ thống',
        title: 'Dữ liệu báo cáo',
      }),
    eachRow(
      breaks('price', amount, wrong),
      breaks('fsmValue', bonus, wrong),
      lacks(
        'price',
        (row) => ({ text: ofCategory('Chưa nhập giá', row), title: 'Giá' }),
        ({ fsmValue }) => isPositive(fsmValue),
      ),
      lacks(
        'quanity',
        (row) => ({ text: ofCategory('Chưa nhập số lượng', row), title: 'Số lượng' }),
        ({ price, fsmValue, quantityStock, quantitySuggest }) =>
          isPositive(price) || isPositive(fsmValue) || has(quantityStock) || has(quantitySuggest),
      ),
    ),
    mustHaveRows && someRow(({ quanity }) => has(quanity), nothing),
    enoughOfSettings(settings),
    ...lastQuestion,
  ];
}
