import { formatByTemplate } from './numbers';

/** The minimum length of a note. */
export const shortestNote = 5;

const compact = (phone: string | null | undefined) => String(phone ?? '').replace(/[\s().-]/g, '');

/** Mobile numbers, landlines and hotlines of Vietnam, also with the country code. */
export const isPhone = (text: string | null | undefined) =>
  /^((\+?84|0)([35789]\d{8}|2\d{9})|1[89]00\d{4}(\d\d)?)$/.test(compact(text));

/** How a number is grouped, by its beginning. */
const groups: [beginning: RegExp, template: string][] = [
  [/^02[48]/, '### #### #####'],
  [/^84/, '## ### ### ####'],
  [/^1[89]00/, '#### ########'],
  [/^/, '#### ### #####'],
];

/** Formats a phone number, also while it is typed. Any other text stays as it is. */
export function formatPhone(text: string | null | undefined): string {
  const phone = compact(text);
  if (!/^\+?\d{1,12}$/.test(phone)) return String(text ?? '');
  const digits = phone.replace('+', '');
  const template = groups.find(([beginning]) => beginning.test(digits))?.[1];
  return (phone === digits ? '' : '+') + formatByTemplate(digits, template);
}

/** The value of a phone number field after a change: the digits, but the old value, if any, when there are too many. */
export function typedPhone(text: string, held: unknown, longest = 11): string {
  const digits = text.replace(/\D/g, '');
  return held && digits.length > longest ? String(held) : digits;
}

/** Whether a text may be a password: eight or more of the allowed characters, with a letter and a digit. */
export const isPassword = (text: string) => /^(?=.*\d)(?=.*[A-Za-z])[A-Za-z0-9!@#$%^&*~,.()-]{8,}$/.test(text);
