import type { AmountRule } from '@/components/number/rules';

/** A number that is asked for of each product, as the settings of reports name it. */
export interface ListInput {
  id: number;
  name: string;
  /** The column that takes it. */
  displayType: string;
}

/** What a column takes. */
interface Kind {
  placeholder: string;
  /** An amount of money: 0 is no entry, and it follows the report's rule when the field is left. */
  isMoney?: true;
}

const count: Kind = { placeholder: 'Số lượng' };

const kinds: Record<string, Kind> = {
  quanity: count,
  quantityStock: count,
  quantitySuggest: count,
  tagPOPId: count,
  price: { placeholder: 'Giá', isMoney: true },
  fsmValue: { placeholder: 'Tiền thưởng', isMoney: true },
};

export const kindOf = ({ displayType }: Pick<ListInput, 'displayType'>): Kind => kinds[displayType] ?? count;

/** Amounts as most forms want them when a field is left: an empty one is refused, too. */
export function moneyRule(least = 1000): AmountRule {
  const low = { text: `Nhập số tiền không được nhỏ hơn ${least}!` };
  return {
    empty: low,
    min: { ...low, amount: least },
    multiple: { amount: least, text: 'Nhập số tiền không được lẻ!', title: 'lỗi' },
  };
}
