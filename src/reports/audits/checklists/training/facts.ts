import type { Nothing, Place, Stop } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { PhotoInfo } from '@/core/state/types';
import { isPositive } from '../../../kit/rules/rows';
import { refusal } from '../fieldStaff';
import {
  type Content,
  type ContentItem,
  isEntry,
  itemsIn,
  photoTypeOf,
  type SubCategory,
  subCategoriesOf,
  type TrainingCategory,
  type TrainingRow,
} from './rows';

// The data for the checks, and the places to which their refusals lead.

export const photoSettings = {
  /** On: each entry with trainees needs its own photos. */
  isConstrainImage: 0,
  /** The minimum number of photos for the whole report and, with `isConstrainImage`, for each entry. */
  image: 0,
  /** On: sub-categories need their own photos, too. */
  imageBySubCate: 0,
};

export interface Facts {
  rows: readonly TrainingRow[];
  contents: readonly Content[];
  photos: readonly Pick<PhotoInfo, 'photoType'>[];
  settings: typeof photoSettings;
}

export type Fault = Stop | Nothing;

export function firstFault<Row>(rows: readonly Row[], faultOf: (row: Row, index: number) => Fault): Fault {
  for (const [index, row] of rows.entries()) {
    const fault = faultOf(row, index);
    if (fault) return fault;
  }
}

/** The keys of the report's tabs. */
export const tabOf = {
  category: ({ id }: TrainingCategory) => String(id),
  content: ({ name }: Pick<Content, 'name'>) => `0_${name}`,
};

/** The place of a sub-category in the form. Default: its number field. */
export const inCategory = (
  category: TrainingCategory,
  row?: SubCategory,
  what: Place = { field: 'quantityFSM' },
): Place => ({ category: tabOf.category(category), row, ...what });

/** The place of an item of a content in the form. Default: the field of its value. */
export const inContent = (
  content: Pick<Content, 'name'>,
  row?: ContentItem,
  what: Place = { field: isOn(row?.isUseGroup) ? 'groupValue' : 'itemValue' },
): Place => ({ category: tabOf.content(content), row, ...what });

/** The field in which the content is chosen. */
export const toContents: Place = { field: 'contentTraining' };

/** The places of the photos for everything that has trainees. */
export const trainees = (rows: readonly TrainingRow[]): Place[] =>
  rows.flatMap((row) =>
    isEntry(row)
      ? itemsIn(row)
          .filter(({ itemValue }) => isPositive(itemValue))
          .map((item) => inContent(row, item, { group: photoTypeOf.item(row.photoType, item) }))
      : subCategoriesOf(row)
          .filter(({ quantityFSM }) => isPositive(quantityFSM))
          .map((one) => inCategory(row, one, { group: photoTypeOf.subCategory(row, one) })),
  );

/** The minimum number of photos for each entry with trainees. */
export const leastOfEach = ({ isConstrainImage, image }: Facts['settings']) => (isOn(isConstrainImage) ? image : 0);

export const lacksOwnPhotos = (what: string, taken: number, least: number, at: Place): Fault =>
  taken < least && refusal(`${what} bạn phải chụp tối thiểu ${least} tấm hình!(${taken}/${least})`, at);

export const missing = ({ name }: Pick<Content, 'name'>, at?: Place) =>
  refusal(phrase`Nội dung ${name} chưa nhập thông tin!`, at);
