import type { Checks } from '@/core/checks/checks';
import type { PhotoInfo } from '@/core/state/types';
import type { PhotoSettings } from '@/photos/report/groups';
import type { OtherBrand } from '@/storage/otherBrands/rows';
import { enoughPhotos, inLines, photosBySettings } from '../../kit/rules/photos';
import { among, breaks, eachRow, has, isPositive, lacks, someRow } from '../../kit/rules/rows';
import { lastQuestion, nothing, ofProduct } from '../../kit/rules/usual';
import type { Model } from './useModels';

/** What is checked before the models of other brands are sent. */
export interface ModelFacts {
  rows: readonly Model[];
  /** The same models as they are sent. */
  data: OtherBrand[];
  photos: readonly Pick<PhotoInfo, 'photoType' | 'dataUpload'>[];
}

/** What differs between the reports on models of other brands. */
export interface ModelRules {
  /** The minimum amounts. */
  least: { priceValue: number; netValue: number; fsmValue: number };
  /** A bonus needs a price. */
  isBonusTested?: boolean;
  /** The refusal of an added model without a quantity. By default this is not checked. */
  added?: string;
}

const wrong = ofProduct('Vui lòng nhập giá đúng định dạng.');
const step = 1000;

export const checksOf = (
  { least, isBonusTested = false, added = '' }: ModelRules,
  settings: PhotoSettings,
): Checks<ModelFacts> => [
  someRow(() => true, nothing),
  eachRow(
    among(
      ({ quantity }) => has(quantity),
      breaks('priceValue', { min: least.priceValue, step }, wrong),
      breaks('fsmValue', { min: least.fsmValue, step }, wrong),
      breaks('netValue', { min: least.netValue, step }, wrong),
    ),
  ),
  isBonusTested &&
    eachRow(
      lacks('netValue', ofProduct('Bạn đã nhập Tiền thưởng nhưng chưa nhập Giá .'), ({ fsmValue }) =>
        isPositive(fsmValue),
      ),
    ),
  eachRow(
    lacks('netValue', ofProduct('Bạn đã nhập Niêm yết nhưng chưa nhập Giá .'), ({ priceValue }) =>
      isPositive(priceValue),
    ),
  ),
  eachRow(
    lacks('quantity', ofProduct('Bạn đã nhập Giá nhưng chưa nhập số lượng.'), ({ priceValue, netValue, fsmValue }) =>
      [priceValue, netValue, fsmValue].some(isPositive),
    ),
  ),
  !!added &&
    eachRow(
      (row) =>
        row.isAddProduct === 1 && !isPositive(row.quantity) && { ...ofProduct(added)(row), at: { field: 'quantity' } },
    ),
  someRow(({ quantity }) => has(quantity), nothing),
  enoughPhotos(() => photosBySettings(settings), inLines),
  ...lastQuestion,
];
