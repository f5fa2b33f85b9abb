import type { MonthChoice } from '@/components/calendar/monthChoice';
import type { Checks } from '@/core/checks/checks';
import type { ShopInfo } from '@/core/state/types';
import { faultOfMonth } from './monthRule';
import type { ShareBrand, ShareCategory, ShareEntry } from './shareRequests';

/** What is entered for a brand and a month. */
export interface ShareForm {
  month: MonthChoice;
  brand?: ShareBrand;
  /** The categories that are reported, in the server's order. */
  categories: ShareCategory[];
  /** By category id. A quantity stays when its category is deselected. */
  quantities: Record<number, number | null>;
  note: string | null;
}

export const shareChecks = (limitDate: number): Checks<ShareForm> => [
  ({ month }) => {
    const text = faultOfMonth(month, limitDate, new Date());
    return text && { text };
  },
  ({ brand }) => !brand && { text: 'Bạn chưa chọn hãng!!' },
  ({ categories }) => !categories.length && { text: 'Bạn chưa chọn ngành hàng!!' },
  ({ categories, quantities }) => {
    const empty = categories.filter(({ categoryId }) => !quantities[categoryId]);
    return (
      empty.length > 0 && {
        text: `Các ngành hàng : ${namesOf(empty)}chưa nhâp số lượng`,
        at: { field: String(empty[0]?.categoryId) },
      }
    );
  },
];

/** The names, each followed by a comma, because the texts continue after them. */
export const namesOf = (categories: readonly ShareCategory[]) =>
  categories.map(({ categoryName }) => `${categoryName}, `).join('');

/** The entries to send, one for each category. */
export function entriesOf(form: ShareForm, { shopId }: Partial<ShopInfo>): ShareEntry[] {
  const { brand, month, categories, quantities, note } = form;
  if (!brand) return [];
  return categories.map(({ categoryId, categoryName }) => ({
    shopId,
    competitorId: brand.competitorId,
    competitorName: brand.competitorName,
    categoryId,
    categoryName,
    monthSelect: month.month,
    yearSelect: month.year,
    quantityValue: quantities[categoryId] ?? 0,
    note,
    typeSend: 'INSERT',
  }));
}
