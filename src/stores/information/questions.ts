import { shownNumber, typedDecimal, typedNumber } from '@/components/number/rules';
import { removeAccents } from '@/core/format/text';
import { typedPhone } from '@/core/format/validation';
import type { Question } from '@/inputs/question';
import { enteredValue } from '@/storage/visitRows/entered';
import type { InformationField, Values } from './fields';

type Asking = (field: InformationField, held: string | number | null) => Question<Values>;

/** Some texts have a second key, without "VN", for the same text in plain letters. */
const inPlainLetters = (key: string, text: string) =>
  key.includes('VN') && { [key.replace('VN', '')]: removeAccents(text) };

const text = ({ key, name, placeholder, isMuted }: InformationField, held: string | number | null) => ({
  key,
  kind: 'text' as const,
  label: name,
  placeholder,
  isMuted,
  value: held,
  write: (typed: string): Values => ({ [key]: typed, ...inPlainLetters(key, typed) }),
});

const yesNo: Record<string, boolean> = { 0: false, 1: true };

const kinds: Record<string, Asking> = {
  text,
  number: (field, held) => ({
    ...text(field, held),
    kind: 'number',
    keyboard: 'number-pad',
    value: shownNumber(held),
    write: (typed) => ({ [field.key]: typedNumber(typed) }),
  }),
  decimal: (field, held) => ({
    ...text(field, held),
    kind: 'number',
    write: (typed) => ({ [field.key]: String(typedDecimal(typed, held) ?? '').replace(',', '.') }),
  }),
  phone: (field, held) => ({
    ...text(field, held),
    kind: 'text',
    keyboard: 'phone-pad',
    // Android ends the application if the length of a text field is a text.
    maxLength: Number(field.limit) || undefined,
    write: (typed) => ({ [field.key]: typedPhone(typed, held, field.longest) }),
  }),
  selected: ({ key, name, choices = [] }, held) => {
    const items = (choices as { Id: number; Name: string }[]).map(({ Id, Name }) => ({ code: Id, itemName: Name }));
    const isHeld = (code: unknown) => String(code) === String(held);
    return {
      key,
      kind: 'pick',
      label: name,
      hint: '--chọn--',
      value: items.find(({ code }) => isHeld(code))?.itemName,
      load: async () => items,
      // A second press removes the choice.
      write: ({ code }) => ({ [key]: isHeld(code) ? 0 : code }),
    };
  },
  yesNo: ({ key, name }, held) => ({
    key,
    kind: 'yesNo',
    label: name,
    value: yesNo[String(held)] ?? null,
    write: (answer) => ({ [key]: answer ? 1 : 0 }),
  }),
};

/** The question of a field; undefined if its kind is unknown. */
export const questionOf = (field: InformationField, values: Values) =>
  kinds[field.kind]?.(field, enteredValue(values[field.key] as string | number | null));
