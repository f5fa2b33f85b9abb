import { agrees, type Check } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import { getDataHistoryDisplayByShop } from '@/storage/display/history';
import type { DisplayedProduct } from '@/storage/display/products';
import { isPositive } from '../../kit/rules/rows';
import { sureToSend } from '../../kit/rules/usual';
import type { DisplayFacts } from './checks';
import type { DisplaySettings } from './settings';

/** The products of which the store displays at least `least`, but displayed fewer the last time. */
export async function newDisplays(
  products: readonly DisplayedProduct[],
  { shopId }: DisplayFacts['visit'],
  least: number,
): Promise<DisplayedProduct[]> {
  const history = await getDataHistoryDisplayByShop(shopId);
  const known = new Set(history.filter((last) => Number(last.hDisplay) >= least).map(({ productId }) => productId));
  return products.filter(
    ({ productId, quanity }) => isPositive(quanity) && Number(quanity) >= least && !known.has(productId),
  );
}

/** The last question before a send. If the settings ask for it, the question mentions new displays. */
export const sureOfNewDisplays = (settings: DisplaySettings, least: number): Check<DisplayFacts> => {
  if (!('numCheckProduct' in settings || isOn(settings.isCheckByProduct))) return sureToSend;
  return async (facts) => {
    if (!(await newDisplays(facts.products, facts.visit, least)).length) return sureToSend(facts);
    return agrees(
      'Chú ý',
      `Sản phẩm trưng bày mới nhập có số lượng >= ${least}, bạn có chắc chắn muốn gửi không?`,
    )(facts);
  };
};
