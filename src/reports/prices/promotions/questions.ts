/*
 * Describes the promotion form as a list of questions built from the current entry. Each question
 * that edits the entry carries its present value and a `write` that turns an answer into the
 * fields to change, while photos go through `add` instead. The brand and the category always come
 * first, which the return type fixes as a tuple so that a caller can place them apart from the
 * rest.
 */
import type { PhotoInfo } from '@/core/state/types';
import type { Question } from '@/inputs/question';
import type { PhotoSource } from '@/photos/ownPhotos';
import type { Promotion } from '@/storage/prices/promotions';
import type { getLstCompetitorsRavenel } from '@/storage/queries/brands';
import type { getCategoryPromotion } from '@/storage/queries/products';

/**
 * The rows to choose from, typed by the queries that read them, so a changed query shows up here
 * as a type error.
 */
export interface Choices {
  brands: Awaited<ReturnType<typeof getLstCompetitorsRavenel>>;
  categories: Awaited<ReturnType<typeof getCategoryPromotion>>;
}

type Asked = Question<Partial<Promotion>>;

/** The question for the brand or the category, which writes its id and name. */
function choice(
  entry: Partial<Promotion>,
  of: 'competitor' | 'category',
  label: string,
  rows: Choices['categories'],
): Asked {
  // A row without a name stays in the list with an empty label.
  const choices = rows.map(({ id, name }) => ({ code: id, itemName: name ?? '' }));
  return {
    key: `${of}Id`,
    kind: 'choice',
    label,
    isLine: true,
    choices,
    value: choices.filter(({ code }) => code === entry[`${of}Id`]),
    // Id and name change together, so the name kept with the promotion fits its id. For 'category'
    // and code 5 this gives `categoryId: 5` and the `categoryName` of that row.
    write: ({ code, itemName }) => ({ [`${of}Id`]: Number(code), [`${of}Name`]: itemName }),
  };
}

/** The questions for the brand and the category, then those below the period. */
export const questionsOf = (
  entry: Partial<Promotion>,
  { brands, categories }: Choices,
  photos: readonly PhotoInfo[],
  add: (source: PhotoSource) => Promise<unknown>,
): [Asked, Asked, ...Asked[]] => [
  choice(entry, 'competitor', 'Hãng', brands),
  choice(entry, 'category', 'Ngành hàng', categories),
  {
    key: 'titlePromotion',
    kind: 'text',
    label: 'Tựa đề chương trình',
    placeholder: 'Nhập tựa đề',
    value: entry.titlePromotion,
    write: (titlePromotion) => ({ titlePromotion }),
  },
  {
    key: 'content',
    kind: 'text',
    label: 'Nội dung',
    placeholder: 'Nhập nội dung',
    isLong: true,
    value: entry.content,
    write: (content) => ({ content }),
  },
  { key: 'photos', kind: 'photos', label: 'Hình ảnh', value: photos, sources: ['camera', 'library'], add },
];
