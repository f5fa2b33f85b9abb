// What each kind of answer changes in its question, and so in the path through the form.
import { isNotInteger } from '@/core/format/numbers';
import type { PhotoInfo } from '@/core/state/types';
import { faultIn } from '@/inputs/rules';
import { serverPath } from '@/storage/photos/address';
import { formPhotoType } from '@/storage/send/formPhotos';
import { type AdhocItem, type AdhocQuestion, answered, itemsOf, type OpenForm, questionOf, withQuestion } from './path';

export type Step = (form: OpenForm) => OpenForm;

type Answer = Partial<Pick<AdhocItem, 'anwserValue' | 'ortherValue'>>;

const withItem = (question: AdhocQuestion, itemIndex: number, answer: Answer): AdhocQuestion => ({
  ...question,
  anwserItem: itemsOf(question).map((item, index) => (index === itemIndex ? { ...item, ...answer } : item)),
});

/**
 * Makes the step that answers the item at an index of a question. `give` returns the changed question, or undefined to
 * reject the answer.
 */
const answering =
  (
    id: number,
    index: number,
    give: (question: AdhocQuestion, item: AdhocItem) => AdhocQuestion | undefined,
    isDone: (changed: AdhocQuestion) => boolean = () => true,
  ): Step =>
  (form) => {
    const question = questionOf(form, id);
    const item = question && itemsOf(question)[index];
    const changed = item && give(question, item);
    return changed ? answered(form, changed, item, isDone(changed)) : form;
  };

const otherOption = 99;
export const isTicked = ({ anwserValue }: AdhocItem) => anwserValue === 'true';

/**
 * Chooses one option and clears the one that was chosen before. A second press clears the choice, unless the question
 * is required.
 */
export const choose = (id: number, index: number) =>
  answering(id, index, (question, item) => {
    const ticks = question.required === true || !isTicked(item);
    const showInputOther = item.id === otherOption && ticks;
    const before = question.prevAnswerIndex ?? index;
    let changed = withItem(question, index, { anwserValue: String(ticks) });
    if (before !== index) changed = withItem(changed, before, { anwserValue: 'false' });
    if (!showInputOther) changed = withItem(changed, before, { ortherValue: '' });
    const other = item.id === otherOption && { indexOtherCheckbox: index };
    return { ...changed, prevAnswerIndex: index, showInputOther, ...other };
  });

/** Ticks or unticks one of several options. A required question keeps its last tick. */
export const tick = (id: number, index: number) =>
  answering(id, index, (question, item) => {
    const wasTicked = isTicked(item);
    const { countCheckedbox: count } = question;
    const left = count === undefined ? 1 : count + (wasTicked ? -1 : 1);
    const isLast = question.required === true && wasTicked && left === 0;
    const ticks = isLast || !wasTicked;
    const isOther = item.id === otherOption;
    return {
      ...withItem(question, index, { anwserValue: String(ticks), ...(isOther && !ticks && { ortherValue: '' }) }),
      countCheckedbox: isLast ? 1 : left,
      ...(isOther && { indexOtherCheckbox: index, showInputOther: ticks }),
    };
  });

export const writeOther =
  (id: number, index: number, ortherValue: string): Step =>
  (form) => {
    const question = questionOf(form, id);
    return question ? withQuestion(form, id, withItem(question, index, { ortherValue })) : form;
  };

export const write = (id: number, index: number, anwserValue: string) =>
  answering(
    id,
    index,
    (question) => withItem(question, index, { anwserValue }),
    ({ required }) => required === false || anwserValue !== '',
  );

/** Saves a whole number as it was typed and ignores any other text. An empty field counts as 0 for the limits. */
export const writeNumber = (id: number, index: number, text: string) => {
  const digits = text.trim();
  return answering(
    id,
    index,
    (question) => (digits && isNotInteger(digits) ? undefined : withItem(question, index, { anwserValue: digits })),
    ({ min, max, required }) =>
      !faultIn({ kind: 'number', value: digits || 0, limit: { min, max } }) && (required === false || digits !== ''),
  );
};

export const chooseDay = (id: number, index: number, anwserValue: string) =>
  answering(id, index, (question) => withItem(question, index, { anwserValue }));

/** Writes a part of an address. Choosing a province or a district empties the parts below it. */
export const writeAddress = (id: number, index: number, anwserValue: string) =>
  answering(
    id,
    index,
    (question, { id: part }) => ({
      ...question,
      anwserItem: itemsOf(question).map((item) => {
        if (item.id === part) return { ...item, anwserValue };
        return part > 1 && item.id > part ? { ...item, anwserValue: '' } : item;
      }),
    }),
    (changed) => !changed.required || itemsOf(changed).every((item) => item.anwserValue),
  );

const photoTypes = [7, 8];

/** Writes the current photos into their questions. Only for the question in view can this change the path. */
export const withPhotos =
  (photos: readonly PhotoInfo[]): Step =>
  (form) =>
    form.questions.reduce((next, question) => {
      const { questionId: id } = question;
      const [item] = itemsOf(question);
      if (!item || !photoTypes.includes(item.anwserType)) return next;
      const own = photos.filter(({ photoType }) => photoType === formPhotoType(id));
      const paths = own.map(({ photoDate, photoPath }) => serverPath(photoDate, photoPath));
      const anwserValue = paths.length ? JSON.stringify(paths) : '';
      if (anwserValue === (item.anwserValue ?? '')) return next;
      if (id === next.current) return chooseDay(id, 0, anwserValue)(next);
      return withQuestion(next, id, {
        ...withItem(question, 0, { anwserValue }),
        isDone: !question.required || !!anwserValue,
      });
    }, form);
