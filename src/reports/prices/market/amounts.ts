import type { AmountRule } from '@/components/number/rules';
import { type Amount, amounts, type MarketPriceItem, type PricedBrand } from '@/storage/prices/marketPrices';
import type { ReportVisit } from '@/storage/send/sendReport';
import type { ListInput } from '../../kit/rules/entries';

// The amounts of a product, and what they must be: 0 or whole thousands.

const names: Record<Amount, string> = { priceValue: 'Niêm yết', netValue: 'Thực bán', fsmValue: 'FSM Incentive' };

/** The fields of a product. */
export const priceFields: readonly (ListInput & { displayType: Amount })[] = amounts.map((displayType, index) => ({
  id: index + 1,
  name: names[displayType],
  displayType,
}));

/** The name of an amount in messages. */
export const spokenName = ({ displayType, name }: ListInput) => (displayType === 'fsmValue' ? 'Tiền thưởng' : name);

export const ruleWith = (texts: AmountRule['texts']): AmountRule => ({ min: 1000, step: 1000, mayBeZero: true, texts });

const isOdd = (value: number | null) => value === null || value % 1000 !== 0;
/**
 * Whether a row has no amount at all. The report on other brands adds such rows; with `startsFromZero` they count as 0.
 */
export const isBare = (item: Pick<MarketPriceItem, Amount>) => amounts.every((name) => item[name] === null);
export const hasFault = (item: MarketPriceItem) => !isBare(item) && amounts.some((name) => isOdd(item[name]));
export const hasPrice = (item: MarketPriceItem) => amounts.some((name) => Number(item[name]) >= 1000);

/** Whether something is entered: the selling price or, where that is not asked for, another amount that is. */
export function isEntered(item: Pick<MarketPriceItem, Amount>, fields: PriceFacts['fields']) {
  const net = fields.filter(({ displayType }) => displayType === 'netValue');
  return (net.length ? net : fields).some(({ displayType }) => Number(item[displayType]) > 0);
}

/** How many prices of a brand are complete. */
export interface BrandProgress {
  id: number;
  name: string;
  count: number;
  done: number;
  fields: { name: string; done: number }[];
}

/** What is checked before prices are sent. */
export interface PriceFacts {
  brands: readonly PricedBrand[];
  items: readonly MarketPriceItem[];
  /** The products that prevent a send. */
  unfinished: readonly Pick<MarketPriceItem, 'productId'>[];
  /** The amounts that are asked for. */
  fields: typeof priceFields;
  visit: ReportVisit;
}

export function progressOf({ brands, items, unfinished, fields }: Omit<PriceFacts, 'visit'>): BrandProgress[] {
  const ids = new Set(unfinished.map(({ productId }) => productId));
  return brands.map(({ competitorId, competitorName }) => {
    const own = items.filter((item) => item.competitorId === competitorId);
    const open = own.filter(({ productId }) => ids.has(productId));
    return {
      id: competitorId,
      name: competitorName ?? '',
      count: own.length,
      done: own.length - open.length,
      fields: fields.map(({ name, displayType }) => ({
        name,
        done: own.length - open.filter((item) => isOdd(item[displayType])).length,
      })),
    };
  });
}

export const isComplete = ({ count, done }: BrandProgress) => done === count;
