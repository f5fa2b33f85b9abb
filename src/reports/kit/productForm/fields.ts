import type { ListInput } from '../rules/entries';

/** What kind of number a column holds. */
interface Kind {
  placeholder: string;
  /** An amount of money. By default it has a rule. */
  isMoney?: true;
}

const count: Kind = { placeholder: 'Số lượng' };

const kinds: Record<string, Kind> = {
  quanity: count,
  quantityStock: count,
  quantitySuggest: count,
  tagPOPId: count,
  price: { placeholder: 'Giá', isMoney: true },
  amount: { placeholder: 'Giá', isMoney: true },
  priceValue: { placeholder: 'Giá', isMoney: true },
  netValue: { placeholder: 'Giá', isMoney: true },
  fsmValue: { placeholder: 'Tiền thưởng', isMoney: true },
};

export const kindOf = ({ displayType }: Pick<ListInput, 'displayType'>): Kind => kinds[displayType] ?? count;
