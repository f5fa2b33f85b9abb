import { G, Image, Text } from 'react-native-svg';
import { company, URLDEFAULT } from '@/editions/config';
import { deviceWidth } from '@/Themes/sizes';
import type { Picture } from './picture';

export interface StampTexts {
  address?: string | null;
  shopName?: string | null;
  shopCode?: string | null;
  /** The moment of the photo. */
  time?: string | null;
}

/**
 * The place and time on a photo, drawn in its pixels. The texts are as large as if the photo were as wide as the
 * window.
 */
export const Stamp = ({ picture, texts }: { picture: Picture; texts: StampTexts }) => (
  <>
    <Watermark picture={picture} />
    <StampLines lines={stampLines(texts)} size={10} picture={picture} />
    <StampLines lines={[texts.time ?? '']} size={10} picture={picture} place="bottom right" />
  </>
);

/** The product's watermark across the middle of a photo, shown only if the server is one of our own. */
export function Watermark({ picture }: { picture: Picture }) {
  if (![company.mainDomain, company.secondDomain].some((domain) => URLDEFAULT.includes(domain))) return null;
  const height = 300 * (picture.width / deviceWidth);
  return (
    <Image
      href={require('@/Themes/Images/mark.png')}
      y={(picture.height - height) / 2}
      width={picture.width}
      height={height}
      opacity={0.5}
      preserveAspectRatio="xMidYMid meet"
    />
  );
}

/** The lines for the address and the store. Empty ones are left out. */
export function stampLines({ address, shopName, shopCode }: StampTexts): string[] {
  const store = shopName || shopCode ? `${shopName ?? ''} [${shopCode?.toUpperCase() ?? ''}]` : '';
  return [address ?? '', store].filter(Boolean);
}

interface LinesProps {
  lines: string[];
  /** The size of the letters in points, if the photo were as wide as the window. */
  size: number;
  picture: Picture;
  place?: 'top left' | 'top right' | 'bottom left' | 'bottom right';
}

const margin = 10;

export function StampLines({ lines, size, picture, place = 'top left' }: LinesProps) {
  const point = picture.width / deviceWidth;
  const rows = lines.flatMap((line) => wrapped(line, (deviceWidth - 2 * margin) / (size * 0.6)));
  const height = size * 1.3 * point;
  const top = place.startsWith('top') ? margin * point : picture.height - margin * point - rows.length * height;
  const right = place.endsWith('right');
  const placed = rows.map((row, index) => ({ row, y: top + index * height + size * point }));
  return placed.map(({ row, y }) => {
    const text = {
      x: right ? picture.width - margin * point : margin * point,
      y,
      textAnchor: right ? 'end' : 'start',
      fontSize: size * point,
      fontWeight: '700',
      fontFamily: 'sans-serif',
    } as const;
    return (
      <G key={y}>
        {/* An edge, so that the text can be read on every background. */}
        <Text {...text} fill="#fff" stroke="#fff" strokeWidth={size * 0.2 * point} strokeLinejoin="round">
          {row}
        </Text>
        <Text {...text} fill="red">
          {row}
        </Text>
      </G>
    );
  });
}

/** Breaks a text into rows of at most `most` letters, because SVG does not do that. A longer word is not broken. */
export function wrapped(text: string, most: number): string[] {
  const rows: string[] = [];
  for (const word of text.split(' ')) {
    const longer = `${rows.at(-1)} ${word}`;
    if (rows.length && longer.length <= most) rows[rows.length - 1] = longer;
    else rows.push(word);
  }
  return rows;
}
