import { uuid } from '@/platform/uuid';
import { answerColumn, type ProfileAnswer } from '@/storage/audits/accessories/answers';
import {
  getListCategoryAccessories,
  getListItemAccessories,
  getListTypeAccessories,
  type ProfileCategory,
  type ProfileItem,
  type ProfileType,
} from '@/storage/audits/accessories/items';

/** Everything that the report can ask about. */
export interface Catalogue {
  categories: ProfileCategory[];
  types: ProfileType[];
  items: ProfileItem[];
}

export const loadCatalogue = async (): Promise<Catalogue> => ({
  categories: await getListCategoryAccessories(),
  types: await getListTypeAccessories(),
  items: await getListItemAccessories(),
});

/** The answers to all items of a type, while they are entered. */
export interface Entry {
  categoryId?: number;
  shopProfileId?: number;
  answers: ProfileAnswer[];
  note: string;
}
export const emptyEntry: Entry = { categoryId: undefined, shopProfileId: undefined, answers: [], note: '' };

/** A change by the user. Returns the new entry. */
export type Step = (entry: Entry) => Entry;

// A second press on the chosen category or type keeps the answers.

export const chooseCategory =
  (categoryId: number): Step =>
  (entry) =>
    entry.categoryId === categoryId ? entry : { ...emptyEntry, categoryId };

export const chooseType =
  (shopProfileId: number, items: readonly ProfileItem[]): Step =>
  (entry) => {
    if (entry.shopProfileId === shopProfileId) return entry;
    const ofType = items.filter((item) => item.shopProfileId === shopProfileId);
    return { ...emptyEntry, categoryId: entry.categoryId, shopProfileId, answers: firstAnswers(ofType) };
  };

const noAnswer = { dateVal: null, selectVal: null, yearVal: null, numberVal: null, decimalVal: null, textVal: null };

function firstAnswers(items: readonly ProfileItem[]): ProfileAnswer[] {
  const guiId = uuid();
  return items.map((item) => ({ ...item, ...noAnswer, workId: null, note: null, guiId, upload: 0 }));
}

/** Answers an item. A chosen value also applies to the other items of the same kind, a typed value does not. */
export const answerItem =
  (index: number, values: Partial<ProfileAnswer>): Step =>
  (entry) => {
    const isChosen = 'dateVal' in values || 'yearVal' in values || 'selectVal' in values;
    const takes = (answer: ProfileAnswer, at: number) =>
      at === index || (isChosen && (answerColumn(answer) ?? '') in values);
    return { ...entry, answers: entry.answers.map((one, at) => (takes(one, at) ? { ...one, ...values } : one)) };
  };
