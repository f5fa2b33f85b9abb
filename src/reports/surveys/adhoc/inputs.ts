import type { PhotoInfo } from '@/core/state/types';
import type { Question } from '@/inputs/question';
import type { PhotoSource } from '@/photos/ownPhotos';
import { choose, chooseDay, isTicked, type Step, tick, write, writeAddress, writeNumber, writeOther } from './answers';
import { type AdhocQuestion, itemsOf } from './path';
import { districts, provinces, wards } from './regions';

/** The photos of a question, and what may be done with them. */
export interface Photos {
  shown: readonly PhotoInfo[];
  add: (source: PhotoSource) => Promise<unknown>;
  remove: (photo: PhotoInfo) => unknown;
}

/**
 * Returns the input for the item at an index of a question, or undefined if the input of an earlier item includes it.
 */
type Ask = (question: AdhocQuestion, index: number, photos: Photos) => Question<Step> | undefined;

const valueAt = (question: AdhocQuestion, index: number) => itemsOf(question)[index]?.anwserValue;

const text = (question: AdhocQuestion, index: number) => ({
  key: index,
  kind: 'text' as const,
  value: valueAt(question, index),
  write: (typed: string) => write(question.questionId, index, typed),
});

const hidden = 100;

/** All options of a type are one input, at the index of the first one. */
const options =
  (kind: 'choice' | 'choices'): Ask =>
  (question, index) => {
    const type = itemsOf(question)[index]?.anwserType;
    const choices = itemsOf(question).flatMap((item, code) =>
      item.anwserType === type && item.id !== hidden ? [{ code, itemName: item.anwserName ?? '', item }] : [],
    );
    if (choices[0]?.code !== index) return;
    const press = kind === 'choice' ? choose : tick;
    return {
      key: index,
      kind,
      choices,
      value: choices.filter(({ item }) => isTicked(item)),
      write: ({ code }) => press(question.questionId, Number(code)),
    };
  };

const photosFrom =
  (...sources: PhotoSource[]): Ask =>
  ({ required }, index, { shown, add, remove }) => ({
    key: index,
    kind: 'photos',
    value: shown,
    sources,
    add,
    // A required question keeps its last photo.
    remove: required && shown.length === 1 ? undefined : remove,
  });

/** The parts of an address below the street, by the ids of their items. */
const regions: Record<
  number,
  { icon: string; hint: string; load: (...above: unknown[]) => ReturnType<typeof provinces> }
> = {
  2: { icon: 'map-marker-alt', hint: 'Tỉnh/Thành phố', load: provinces },
  3: { icon: 'map-pin', hint: 'Quận/Huyện', load: districts },
  4: { icon: 'compass', hint: 'Xã phường', load: wards },
};

const address: Ask = (question, index) => {
  const items = itemsOf(question);
  const region = regions[items[index]?.id ?? 0];
  const writeAt = (part: string) => writeAddress(question.questionId, index, part);
  if (!region) return { ...text(question, index), write: writeAt };
  const above = [2, 3].map((part) => items.find(({ id }) => id === part)?.anwserValue);
  return {
    ...region,
    key: index,
    kind: 'pick',
    value: valueAt(question, index),
    load: () => region.load(...above),
    write: ({ itemName }) => writeAt(itemName),
  };
};

const kinds: Record<number, Ask> = {
  1: text,
  2: (question, index) => ({ ...text(question, index), isLong: true }),
  3: (question, index) => ({
    ...text(question, index),
    kind: 'number',
    write: (typed) => writeNumber(question.questionId, index, typed),
  }),
  4: options('choices'),
  5: options('choice'),
  6: (question, index) => ({
    key: index,
    kind: 'date',
    isRequired: question.required === true,
    limit: question,
    value: valueAt(question, index),
    write: (day) => chooseDay(question.questionId, index, day),
  }),
  7: photosFrom('camera', 'library'),
  8: photosFrom('camera'),
  9: options('choice'),
  10: options('choices'),
  11: address,
};

/** The text for the option "other", once that is chosen. */
function otherOf(question: AdhocQuestion): Question<Step>[] {
  const { questionId, showInputOther, indexOtherCheckbox: place = 0 } = question;
  if (!showInputOther) return [];
  return [
    {
      key: 'other',
      kind: 'text',
      placeholder: 'Other...',
      value: itemsOf(question)[place]?.ortherValue,
      write: (typed) => writeOther(questionId, place, typed),
    },
  ];
}

export const inputsOf = (question: AdhocQuestion, photos: Photos): Question<Step>[] => [
  ...itemsOf(question).flatMap(({ id, anwserType }, index) =>
    id === hidden ? [] : (kinds[anwserType]?.(question, index, photos) ?? []),
  ),
  ...otherOf(question),
];
