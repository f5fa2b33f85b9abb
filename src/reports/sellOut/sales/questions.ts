import type { ChoiceItem } from '@/components/choice/chosen';
import { shownNumber, typedNumber } from '@/components/number/rules';
import { isOn } from '@/core/format/read';
import { formatPhone } from '@/core/format/validation';
import type { Question } from '@/inputs/question';
import { type Catalogue, hasFixedPrice } from './catalogue';
import { type Entry, type Field, type Settings, typed, valueIn } from './fields';

type Asking = (field: Field, entry: Entry, settings: Settings) => Question<Entry>;

const text = (field: Field, entry: Entry, settings: Settings) => ({
  kind: 'text' as const,
  key: field.key,
  label: field.name,
  isRequired: field.required === 1,
  value: valueIn(entry, field),
  placeholder: field.isLocked ? field.name : `Nhập ${field.name} ở đây`,
  keyboard: field.isNumeric ? ('numeric' as const) : undefined,
  write: (words: string): Entry => ({ [field.key]: typed(words, field, entry, settings) }),
});

const kinds: Record<string, Asking> = {
  number: (field, entry, settings) => ({
    ...text(field, entry, settings),
    kind: 'number',
    value: shownNumber(valueIn(entry, field)),
    keyboard: 'numeric',
    write: (words) => ({ [field.key]: typedNumber(words) }),
  }),
  phone: (field, entry, settings) => ({
    ...text(field, entry, settings),
    value: formatPhone(String(valueIn(entry, field) ?? '')),
    placeholder: field.placeholder,
    keyboard: 'phone-pad',
    // The spaces between the digits are no part of the number.
    maxLength: field.limit ? formatPhone('0'.repeat(field.limit)).length : undefined,
  }),
  template: (field, entry, settings) => {
    const question = text(field, entry, settings);
    const words = String(question.value ?? '');
    return {
      ...question,
      value: isOn(settings.isOnlyNumber) ? words.replace(/\D/g, '') : words,
      placeholder: field.placeholder,
      keyboard: Number(settings.isOnlyNumber) ? 'numeric' : 'default',
      maxLength: field.limit ?? undefined,
    };
  },
  itemSelected: (field, entry) => {
    const choices = (field.choices ?? []) as ChoiceItem[];
    return {
      kind: 'choice',
      key: field.key,
      label: field.name,
      isRequired: field.required === 1,
      choices,
      value: choices.filter(({ itemName }) => itemName === valueIn(entry, field)),
      isLine: true,
      isLongList: choices.length > 5,
      write: ({ itemName }) => ({ [field.key]: itemName }),
    };
  },
};

/** The question for a field that is typed or chosen from a few options. */
export const questionOf: Asking = (field, entry, settings) => (kinds[field.kind] ?? text)(field, entry, settings);

export const mayAnswer = (field: Field, entry: Entry, catalogue: Catalogue) =>
  field.kind === 'itemSelected' || !(field.isLocked || (field.key === 'price' && hasFixedPrice(catalogue, entry)));
