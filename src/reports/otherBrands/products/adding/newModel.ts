import { removeAccents } from '@/core/format/text';
import type { WorkInfo } from '@/core/state/types';
import type { OtherBrand } from '@/storage/otherBrands/rows';
import type { Numbers } from '../inputs';
import type { Brand } from '../useModels';

type Place = Pick<OtherBrand, 'categoryId' | 'categoryName' | 'subCatId' | 'subCategory'>;

/** A model that the user adds to those of the visit. */
export interface NewModel extends Place, Numbers {
  modelName: string;
}

export const noSubCategory = { subCatId: 0, subCategory: '' };
export const noCategory = { categoryId: 0, categoryName: '', ...noSubCategory };
export const blank: NewModel = {
  modelName: '',
  ...noCategory,
  quantity: null,
  priceValue: null,
  netValue: null,
  fsmValue: null,
};

/** Names are saved in capitals without blanks and accents, so that different spellings are recognised as one model. */
const cleaned = (name: string) => removeAccents(name.replace(/\s/g, '').toUpperCase()) ?? '';

/** The message about the first missing value; undefined when the model is complete. */
export function lackOf({ modelName, categoryId, subCatId }: NewModel): string | undefined {
  if (!cleaned(modelName)) return 'Bạn chưa điền tên sản phẩm!';
  if (!categoryId) return 'Bạn chưa chọn ngành hàng!';
  if (!subCatId) return 'Bạn chưa chọn ngành hàng nhỏ!';
}

/** The new row of the visit. An added model is on display, so its quantity is at least 1. */
export const rowOf = (
  model: NewModel,
  { divisionId, division }: Brand,
  { workId, workDate }: Partial<WorkInfo>,
): Partial<OtherBrand> => ({
  ...model,
  modelName: cleaned(model.modelName),
  quantity: model.quantity || 1,
  divisionId,
  division,
  isAddProduct: 1,
  workId,
  workDate,
});
