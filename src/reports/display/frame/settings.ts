import { type Flag, recordIn } from '@/core/format/read';
import { useAppState } from '@/core/state/store';
import type { PhotoSettings } from '@/photos/report/groups';

/** The server's settings for a report on displayed products. */
export interface DisplaySettings extends PhotoSettings {
  /** `checkAllProduct` on: every product needs an entry. With `checkStock` on, too, it needs a quantity and a stock. */
  checkAllProduct?: Flag;
  checkStock?: Flag;
  /** On: the report may be sent without any entry. */
  isDisplayBlank?: Flag;
  /** Which fields a product has: 2 and 3 add its place in the store, 3 and 4 leave out the price. */
  isConstraintPrice?: Flag;
  /** On: products have a price. */
  inputPrice?: Flag | boolean;
  /** On: a displayed product needs a price. */
  isPrice?: Flag | boolean;
  /** From this quantity on, a display counts as new if the store had fewer the last time. */
  numCheckProduct?: Flag;
  isCheckByProduct?: Flag;
  /** The least price, and the step of prices. */
  minPrice?: Flag;
  /** On: products have notes of their own. */
  isNoteBySKU?: Flag;
  /** On: the server names the products that a store has. */
  isProductByShop?: Flag;
  /** On: the report has tags. */
  isPOP?: Flag | boolean;
}

export const useDisplaySettings = (): DisplaySettings =>
  recordIn<DisplaySettings>(useAppState((state) => state.kpiinfo.reportItem)) ?? {};
