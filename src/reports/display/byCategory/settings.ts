import type { Flag } from '@/core/format/read';
import type { DisplaySettings } from '../frame/settings';

export interface BrandSettings extends DisplaySettings {
  /** On: a sent report can be sent again. */
  isMultiSendData?: Flag;
  /** On: every brand is offered, by the name of its market. */
  isByType?: Flag;
  /** 1 and 2: products have a stock; 2: a displayed product needs it. */
  isUseStock?: Flag;
  placeholderStock?: string;
  /** On: each product has photos of its own. */
  photoBySKU?: Flag;
  /** On: the user can also choose photos from the library. */
  isAlbum?: Flag;
}

export const leastPrice = ({ minPrice }: BrandSettings) => Number(minPrice) || 1000;
