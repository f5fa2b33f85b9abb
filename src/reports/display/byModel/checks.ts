import type { Check, Checks } from '@/core/checks/checks';
import type { PhotoInfo } from '@/core/state/types';
import type { DisplayedModel } from '@/storage/display/models';
import { PosmInGuid } from '@/storage/materials/products';
import { labelsIn } from '../../kit/labels/labels';
import { enoughPhotos, inLines, photosBySettings } from '../../kit/rules/photos';
import { among, breaks, eachRow, has, isPositive, lacks, someRow } from '../../kit/rules/rows';
import { amount, lastQuestion, nothing, ofProduct } from '../../kit/rules/usual';
import type { DisplaySettings } from '../frame/settings';

export interface ModelFacts {
  rows: readonly DisplayedModel[];
  photos: readonly Pick<PhotoInfo, 'photoType' | 'dataUpload'>[];
}

/** The list also has labels with the count 0, and those of the store's target, which have none. */
const hasLabels = ({ posmList }: DisplayedModel) => labelsIn(posmList).some(({ posmValue }) => isPositive(posmValue));

/** The first displayed model without labels needs some if there are any for it. */
const labelsAreChosen: Check<ModelFacts> = async ({ rows }) => {
  const row = rows.find(({ posmList, displayValue }) => !has(posmList) && isPositive(displayValue));
  if (!row?.productId || !(await PosmInGuid(row.productId)).length) return;
  return { ...ofProduct('Bạn chưa chọn loại nhãn POSM.')(row), by: 'toast', at: { row } };
};

/** What is tested before the models of a store are sent. */
export const checksOf = (settings: DisplaySettings): Checks<ModelFacts> => [
  someRow(() => true, nothing),
  eachRow(
    among(
      ({ displayValue }) => has(displayValue),
      breaks('priceValue', amount, ofProduct('Vui lòng nhập giá đúng định dạng.')),
    ),
  ),
  eachRow(
    lacks('displayValue', ofProduct('Bạn đã nhập Giá nhưng chưa nhập số lượng.'), ({ priceValue }) =>
      isPositive(priceValue),
    ),
  ),
  eachRow(
    (row) =>
      !isPositive(row.displayValue) &&
      hasLabels(row) && { ...ofProduct('Bạn chưa nhập số lượng POSM.')(row), at: { field: 'displayValue' } },
  ),
  labelsAreChosen,
  eachRow(
    lacks('displayValue', ofProduct('Bạn chưa nhập số lượng trưng bày.'), ({ quantityStock }) => has(quantityStock)),
  ),
  someRow(({ displayValue }) => has(displayValue), nothing),
  enoughPhotos(() => photosBySettings(settings), inLines),
  ...lastQuestion,
];
