/*
 * Builds the ordered list of checks that an order passes before it is sent. The head is checked
 * first, then the lines, by rules for one product or for several, and the network last. The small
 * builders return a function that gives a refusal, or false if the value is fine. Each refusal
 * names the field to which it leads.
 */
import { type Check, type Checks, online } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import { noNetwork } from '@/core/network/network';
import { ofEdition, ravenelApp } from '@/editions/config';
import { eachRow, type RowRule } from '../../kit/rules/rows';
import { hasSeveral, type Line, type Order, type OrderSettings } from './order';

interface Facts extends Order {
  rows: readonly Line[];
}

/**
 * Any falsy value counts as missing, so a quantity of 0 is refused like an empty one.
 */
const mustHave =
  (field: string, isThere: (order: Facts) => unknown, text: string): Check<Facts> =>
  (order) =>
    !isThere(order) && { text, by: 'toast', at: { field } };

const alwaysPriced = ofEdition({ [ravenelApp]: true }, false);
/**
 * 2000 passes, 1500 leaves 500 and fails, and 0 or null fails before the division.
 */
const isPrice = ({ priceValue }: Line) => !!priceValue && priceValue % 1000 === 0;

/** The checks of an order with one product, whose fields are in the form itself. */
const oneLine = (isPriced: boolean): Checks<Facts> => [
  mustHave('quantityValue', ({ rows }) => rows[0]?.quantityValue, 'Số lượng phải lớn hơn 0'),
  isPriced &&
    mustHave('priceValue', ({ rows }) => rows.every(isPrice), 'Giá phải lớn hơn 0đ,hoặc bội số tối thiếu 1000đ'),
];

const refuses =
  (field: keyof Line, isWrong: (line: Line) => boolean, text: string): RowRule<Line> =>
  (line) =>
    isWrong(line) && { text: phrase`${text}. sản phẩm: ${line.name}`, title: 'Thông báo', at: { field } };

/**
 * Each rule goes over the rows in its own check, so the order of the rules decides before the
 * order of the rows. With Tivi lacking a quantity and Quạt having 2.5 percent but no quantity, the
 * first rule names Quạt, though Tivi comes earlier.
 */
const severalLines = (isPriced: boolean): Checks<Facts> => [
  eachRow(
    refuses(
      'quantityValue',
      ({ quantityValue, percentValue }) => !quantityValue && !!percentValue,
      'Bạn đã nhập % nhưng chưa nhập số lượng',
    ),
  ),
  eachRow(refuses('quantityValue', ({ quantityValue }) => !quantityValue, 'Bạn đã nhập giá nhưng chưa nhập số lượng')),
  isPriced &&
    eachRow(refuses('priceValue', (line) => !isPrice(line), 'Giá phải lớn hơn 0đ, hoặc bội số tối thiếu 1000đ')),
];

/** What an order needs before it is sent. */
export function checksOf(settings: OrderSettings): Checks<Facts> {
  // Outside the edition that always checks prices, only the number 1 turns this on.
  const isPriced = alwaysPriced || settings.isCheckPrice === 1;
  return [
    mustHave('store', ({ store }) => store, 'Bạn chưa chọn cửa hàng'),
    mustHave('dealer', ({ dealer }) => dealer, 'Bạn chưa chọn nhà phân phối'),
    mustHave('product', ({ rows }) => rows.some(({ id }) => id), 'Bạn chưa chọn sản phẩm'),
    ...(hasSeveral(settings) ? severalLines(isPriced) : oneLine(isPriced)),
    online('info', noNetwork, 'Lỗi'),
  ];
}
