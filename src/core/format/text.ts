import { isValid } from './numbers';

const accented = {
  a: 'àáạảãâầấậẩẫăằắặẳẵ',
  e: 'èéẹẻẽêềếệểễ',
  i: 'ìíịỉĩ',
  o: 'òóọỏõôồốộổỗơờớợởỡ',
  u: 'ùúụủũưừứựửữ',
  y: 'ỳýỵỷỹ',
  d: 'đ',
};

/** Combining marks: some keyboards and file names write a letter and its marks as separate characters. */
const marks = '\\u0300-\\u0303\\u0306\\u0309\\u031b\\u0323\\u02c6';

const bases = new Map<string, string>();
for (const [base, letters] of Object.entries(accented)) {
  for (const letter of letters) {
    bases.set(letter, base);
    bases.set(letter.toUpperCase(), base.toUpperCase());
  }
}
const foldable = new RegExp(`[${[...bases.keys()].join('')}${marks}]| {2,}`, 'g');

/** Vietnamese text in plain letters, with single spaces; "" for what is no text. */
export function removeVietnameseTones(text: unknown): string {
  if (typeof text !== 'string') return '';
  return text.replace(foldable, (found) => bases.get(found) ?? (found[0] === ' ' ? ' ' : '')).trim();
}

/** Codes and telephone numbers come as numbers, too. */
const isText = (value: unknown) => typeof value === 'string' || typeof value === 'number';

/**
 * Makes a test for searches in lists: whether one of the texts contains the search, whatever the case and tone marks.
 * An empty search finds everything; otherwise a missing text is never found. One pattern that allows every accent takes
 * a tenth of the time of removing the accents from thousands of rows at each key press.
 */
export function finder(search: string): (...texts: unknown[]) => boolean {
  const letters = [...removeVietnameseTones(search).toLowerCase()];
  if (!letters.length) return () => true;
  const pattern = letters.map((letter) => `${anyFormOf(letter)}[${marks}]*`).join('');
  const wanted = new RegExp(pattern, 'i');
  return (...texts) => texts.some((text) => isText(text) && wanted.test(String(text)));
}

/** Like `finder`, but tone marks count. */
export function plainFinder(search: string): ReturnType<typeof finder> {
  const wanted = search.toLowerCase();
  return (...texts) => !wanted || texts.some((text) => isText(text) && String(text).toLowerCase().includes(wanted));
}

/** The rows that contain the search in one of the fields. */
export function searched<Row extends object>(
  rows: readonly Row[],
  search: string,
  fields: readonly (keyof Row)[],
  find = finder,
): Row[] {
  const found = find(search);
  return rows.filter((row) => found(...fields.map((field) => row[field])));
}

function anyFormOf(letter: string) {
  if (letter === ' ') return ' +';
  if (letter in accented) return `[${letter}${accented[letter as keyof typeof accented]}]`;
  return letter.replace(/[\\^$.*+?()[\]{}|/]/, '\\$&');
}

/** The text without any accent; null for an empty text. */
export function removeAccents(text: string | null | undefined): string | null {
  if (!text) return null;
  return text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replaceAll('đ', 'd')
    .replaceAll('Đ', 'D');
}

export const Capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** What the user can do about an error of the phone, by a part of its text. */
const remedies = {
  'disk is full': 'Bộ nhớ điện thoại đã đầy, vui lòng giải phóng dung lượng rồi thử lại',
  'No Activity found': 'Điện thoại chưa có ứng dụng phù hợp',
  'signed into the Mail app': 'Vui lòng thêm tài khoản vào ứng dụng Mail của điện thoại rồi thử lại',
};

/** Why something failed, for the user. Errors of the phone and of libraries are English, so they are only logged. */
export function reasonOf(error: unknown): string {
  const { name, code, message } = error as Error & { code?: unknown };
  if (name === 'Error' && code === undefined) return message;
  const text = String(error);
  console.log(text);
  const remedy = Object.entries(remedies).find(([part]) => text.includes(part))?.[1];
  return remedy ?? 'Điện thoại không thực hiện được, vui lòng thử lại';
}

export const findFirstLetterPosition = (text: string) => text.search(/[A-Za-z]/);

/** Marks a missing value: a character that no text contains. */
const gap = '\uE000';

/**
 * Builds a text for people from values that may be missing: phrase`${name} - ${shop}`. A missing value after a label
 * with a colon becomes "Chưa có"; elsewhere it is left out, with its brackets or the separator beside it.
 */
export function phrase(parts: TemplateStringsArray, ...values: (string | number | null | undefined)[]): string {
  if (values.every(isValid)) return String.raw({ raw: parts }, ...values);
  return String.raw({ raw: parts }, ...values.map((value) => (isValid(value) ? value : gap)))
    .replace(/(\S *: *)\uE000/g, '$1Chưa có')
    .replace(/^(\uE000 *([-:,/_] *)?)+| *\uE000:(?=\s)| *\(\uE000\)| *[-:,/_]? *\uE000/gm, '');
}

const statistics: Record<string, string> = {
  STATISTICSDAILY: 'Thống kê ngày',
  ATTENDANT: 'Thống kê nhân viên',
  SELLOUT: 'Thống kê bán hàng',
  SELLOUTBYCATE: 'Thống kê bán hàng theo danh mục',
  SUMMARYSELLBYDAY: 'Thống kê bán hàng theo cửa hàng',
  SELLOUTBYWEEK: 'Thống kê bán hàng theo tuần',
};

/** The title of a statistics page by its code; an unknown code is its own title. */
export const convertNameTypeMenu = (code: string) => statistics[code] ?? code;
