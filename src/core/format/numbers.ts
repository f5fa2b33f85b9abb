type Value = number | string | null | undefined;

/** A number or its text with a separator between groups; "" for 0 and for no value. */
export function formatNumber(value: Value, separator = ' ', size = 3): string {
  if (!value) return '';
  const text = String(value).replace(/\s/g, '').replaceAll(separator, '');
  const [, sign = '', whole = '', fraction = ''] = text.match(/^(-?)([^.]*)(.*)$/) ?? [];
  const groups = [];
  for (let end = whole.length; end > 0; end -= size) groups.unshift(whole.slice(Math.max(0, end - size), end));
  return sign + groups.join(separator) + fraction;
}

const digitsOf = (value: Value) => String(value ?? '').replace(/\D/g, '');

/** The digits of a price as money: 1,500,000. */
export const toCurrency = (value: Value) => (value ? formatNumber(digitsOf(value), ',') : '');

/** Lays the digits of a value into a template, one for each "#". */
export function formatByTemplate(value: Value, template = '### ###'): string {
  const digits = digitsOf(value);
  if (!template.includes('#')) return '';
  let text = '';
  let next = 0;
  for (const sign of template) {
    if (next === digits.length) break;
    text += sign === '#' ? digits[next++] : sign;
  }
  return text;
}

/** Whether there is a value at all; 0 is one. */
export const isValid = (value: unknown) =>
  value !== null && value !== undefined && value !== '' && !Number.isNaN(value);

export const isFloat = (value: unknown) =>
  typeof value === 'number' && !Number.isNaN(value) && !Number.isInteger(value);

/** What can't be a count or a price. */
export const isNotInteger = (value: unknown) => !/^-?\d+$/.test(String(value));
