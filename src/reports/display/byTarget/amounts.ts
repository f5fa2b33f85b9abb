import type { AmountRule } from '@/components/number/rules';
import { phrase } from '@/core/format/text';
import type { ListInput } from '../../kit/rules/entries';

export const listInput: ListInput[] = [
  { id: 4, name: 'Số lượng', displayType: 'displayValue' },
  { id: 1, name: 'Niêm yết', displayType: 'priceValue' },
  { id: 2, name: 'Thực bán', displayType: 'netValue' },
  { id: 3, name: 'FSM Incentive', displayType: 'fsmValue' },
];

/** An amount must be a multiple of 1,000, or 0. The refusal names the product and its position in the list. */
export function ruleOf(
  { name, displayType }: ListInput,
  productName: string | null,
  index: number,
): AmountRule | undefined {
  if (displayType === 'displayValue') return;
  const caption = displayType === 'fsmValue' ? 'Tiền thưởng' : name;
  const say = (item: string, text: string) => ({
    text: phrase`Sản phẩm thứ ${index + 1} : ${productName}\n${item}${caption}\n${text}`,
    title: 'error',
  });
  const texts = {
    empty: say('Mục : ', 'Bạn chưa nhập giá trị!'),
    low: say('Mục ', 'Nhập sai định dạng, vui lòng nhập lại!'),
    odd: say('Mục ', 'Số tiền không được lẻ, vui lòng nhập lại!'),
  };
  return { min: 1000, step: 1000, mayBeZero: true, texts };
}
