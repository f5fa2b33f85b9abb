import { wrapped } from '../drawing/Stamp';

const accents: Record<string, string> = {
  grave: '\u0300',
  acute: '\u0301',
  circ: '\u0302',
  tilde: '\u0303',
  uml: '\u0308',
  cedil: '\u0327',
};
const signs: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: ' ',
  ndash: '–',
  mdash: '—',
  hellip: '…',
  bull: '•',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
};

function sign(whole: string, name: string): string {
  if (name.startsWith('#')) {
    const code = name[1]?.toLowerCase() === 'x' ? Number.parseInt(name.slice(2), 16) : Number(name.slice(1));
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : whole;
  }
  const accent = accents[name.slice(1)];
  return signs[name] ?? (accent ? (name.charAt(0) + accent).normalize() : whole);
}

// Placeholders for the ends of blocks. Those that follow one another are merged into one.
const [line, paragraph] = ['\ue000', '\ue001'];

/** Converts HTML to plain text, in lines of at most `letters` letters. */
export function plainText(html: string | null | undefined, letters = 130): string {
  const text = (html ?? '')
    .replaceAll(/<(style|script|title)\b.*?<\/\1>|<!--.*?-->/gis, '')
    .replaceAll(/\s+/g, ' ')
    .replaceAll(/<br\b[^>]*>/gi, '\n')
    .replaceAll(/<li\b[^>]*>/gi, `${line}• `)
    .replaceAll(/<\/(td|th)>/gi, ' ')
    .replaceAll(/<\/?(p|h[1-6]|ul|ol|table|blockquote)\b[^>]*>/gi, paragraph)
    .replaceAll(/<\/?(div|tr|li)\b[^>]*>/gi, line)
    .replaceAll(/<[^>]*>/g, '')
    .replaceAll(/[\s\ue000\ue001]*[\ue000\ue001][\s\ue000\ue001]*/g, (ends) =>
      ends.includes(paragraph) ? '\n\n' : '\n',
    )
    .replaceAll(/&(#?\w+);/g, sign);
  const lines = text.split('\n').flatMap((one) => wrapped(one.trim(), letters));
  return lines.join('\n').trim();
}
