import type { AddressName } from './addresses';

/** Equal petals around a centre, in points of a square of 200; where they overlap they grow brighter. */
export interface Rosette {
  count: number;
  width: number;
  length: number;
  /** From the centre to the middle of a petal. */
  distance: number;
  /** Degrees by which each petal leans. */
  lean?: number;
}

/** What an edition sets for itself; everything else follows from these lines. */
export interface Edition {
  /** Short code of the build, also part of the install addresses. */
  code: string;
  /** Display name. */
  name: string;
  color: string;
  lightColor: string;
  /** The colour of titles and icons on `color`. Default: white. */
  contentColor?: string;
  /** The picture of the edition, on its splash and its sign-in screen. The icon for messages is in `icons`. */
  rosette: Rosette;
  /** The edition's own brand among the products; 0 when it has none. */
  brandId: number;
  /** The brand's name in products and lists of brands. The application may have another name. */
  brandName: string;
  /** Base address of the field server, with the closing "/". */
  server: string;
  /** Endpoints that are not on `server`. */
  addresses?: Partial<Record<AddressName, string>>;
  /** The distribution site, without a closing "/". */
  store: string;
  /** The page with the terms and how personal data is kept. */
  privacyPage: string;
  /** The home sends the employee's position to the server, at most once in `interval` milliseconds. */
  tracker?: { interval: number; when: 'in front' | 'away' };
  /** At each start, the home has to be unlocked by face or finger, on phones that support it. */
  hasUnlock?: true;
  /**
   * A user who signs in with an expired account is signed out after some seconds. By default, only at the next start.
   */
  checksExpiryOfSignIn?: true;
  /** The employee gets a notice for each waiting photo file that is sent at a start. */
  tellsOfFiles?: true;
}

const usual: Rosette = { count: 8, width: 34, length: 88, distance: 42 };
const shared: Rosette = { count: 5, width: 46, length: 84, distance: 42 };

function edition<Code extends string>(
  code: Code,
  name: string,
  brandId: number,
  color: string,
  lightColor: string,
  own: Partial<Omit<Edition, 'code'>> = {},
): Edition & { code: Code } {
  const store = `https://${code}.apps.quellora.example`;
  return {
    code,
    name,
    color,
    lightColor,
    rosette: usual,
    brandId,
    brandName: brandId ? name : '',
    server: `https://${code}.field.quellora.example/`,
    store,
    privacyPage: `${store}/privacyvn.html`,
    ...own,
  };
}

/** One record an edition, under the name of its flag. */
export const editions = {
  // Much of its code is named JWP.
  tovrinApp: edition('tovrin', 'Tovrin', 1, '#0B5FB0', '#DCEBFA'),
  demoApp: edition('demo', 'Quellora', 1, '#17568C', '#DDEAF6', {
    brandName: 'Tovrin',
    server: 'http://localhost:4600/',
  }),
  jothaApp: edition('jotha', 'Jotha', 2, '#8A1F5C', '#F7E1EE'),
  // Much of its code is named Volna.
  dravoApp: edition('dv', 'Dravo', 3, '#B3261E', '#FBE3E1', {
    rosette: { count: 3, width: 84, length: 84, distance: 34 },
    checksExpiryOfSignIn: true,
    tellsOfFiles: true,
  }),
  volnaApp: edition('volna', 'Volna', 4, '#006A8E', '#DAF0F7', { checksExpiryOfSignIn: true, tellsOfFiles: true }),
  zephApp: edition('zeph', 'Zeph', 5, '#3F4FA8', '#E4E7F8', {
    rosette: { count: 6, width: 40, length: 92, distance: 40 },
  }),
  dunmaroApp: edition('dunmaro', 'Dunmaro', 6, '#1D6B45', '#DDF1E6', { hasUnlock: true }),
  // Much of its code is named BRQ or BRW.
  wexlaApp: edition('wexla', 'Wexla', 7, '#A23B00', '#FBE7DC'),
  // Much of its code is named BRQ or BRW.
  brannocApp: edition('brannoc', 'Brannoc', 8, '#5B3A8E', '#EBE3F7', {
    rosette: { count: 9, width: 26, length: 88, distance: 44, lean: 24 },
  }),
  lumoraApp: edition('lumora', 'Lumora', 9, '#7A5200', '#F8EDD6', {
    rosette: { count: 12, width: 22, length: 90, distance: 42 },
  }),
  // Much of its code is named Rosk.
  ravenelApp: edition('rosk', 'Ravenel', 10, '#2F3E52', '#E2E8F0'),
  // Much of its code is named Rosk.
  sorvelApp: edition('sorvel', 'Sorvel', 11, '#9C2745', '#F9E2E8'),
  // Much of its code is named TRK or Trevik.
  glnApp: edition('gln', 'GLN', 12, '#00695C', '#D9F0ED', {
    rosette: { count: 8, width: 62, length: 62, distance: 36 },
    tracker: { interval: 20_000, when: 'in front' },
    checksExpiryOfSignIn: true,
  }),
  ferroxApp: edition('ferrox', 'Ferrox', 13, '#C02020', '#FBE1E1', {
    rosette: { count: 4, width: 70, length: 96, distance: 34 },
    hasUnlock: true,
  }),
  nolwenApp: edition('nolwen', 'Nolwen', 14, '#1565A7', '#DDECF9', { rosette: shared }),
  velmarApp: edition('velmar', 'Velmar', 15, '#2E6B1F', '#E2F1DD', {
    rosette: { count: 7, width: 36, length: 80, distance: 44 },
    tracker: { interval: 30_000, when: 'in front' },
    checksExpiryOfSignIn: true,
  }),
  // Much of its code is named QVZ.
  quiraApp: edition('quira', 'Quira', 16, '#6A3FB5', '#ECE4F9'),
  // Much of its code is named Ulvas.
  ardwenApp: edition('ardwen', 'Ardwen', 17, '#B06118', '#F7E8DB', {
    rosette: { count: 6, width: 70, length: 70, distance: 34 },
  }),
  bellunApp: edition('bellun', 'Bellun', 18, '#0A6E8A', '#DBF0F6', {
    rosette: { count: 10, width: 50, length: 50, distance: 46 },
    checksExpiryOfSignIn: true,
    tellsOfFiles: true,
  }),
  // Much of its code is named HBN or HBZ.
  halbrinApp: edition('halbrin', 'Halbrin', 19, '#4A5A16', '#EBF0D8', {
    rosette: { count: 5, width: 40, length: 92, distance: 42, lean: 36 },
    checksExpiryOfSignIn: true,
    tellsOfFiles: true,
  }),
  // Much of its code is named MYR or NRL.
  myrroApp: edition('myrro', 'Myrro', 20, '#A12A78', '#F9E2F1', {
    rosette: { count: 8, width: 30, length: 84, distance: 44, lean: 45 },
    checksExpiryOfSignIn: true,
    tellsOfFiles: true,
  }),
  officeApp: edition('office', 'Office', 0, '#255A9B', '#E0EAF7', {
    rosette: { count: 4, width: 74, length: 74, distance: 32 },
    checksExpiryOfSignIn: true,
    tellsOfFiles: true,
  }),
  jorvekApp: edition('jorvek', 'Jorvek', 21, '#B02A37', '#FAE2E4', {
    tracker: { interval: 30_000, when: 'away' },
    checksExpiryOfSignIn: true,
    tellsOfFiles: true,
  }),
  // Much of its code is named Garvo.
  plxApp: edition('plx', 'PLX', 22, '#1F4E79', '#DFE9F3'),
  // Much of its code is named KWB.
  kemblyApp: edition('kwb', 'Kembly', 23, '#00707A', '#D9F1F3', {
    rosette: shared,
    tracker: { interval: 30_000, when: 'away' },
    checksExpiryOfSignIn: true,
    tellsOfFiles: true,
  }),
  wendalApp: edition('wendal', 'Wendal', 24, '#7B3F9D', '#F0E4F7', { checksExpiryOfSignIn: true, tellsOfFiles: true }),
  zofraApp: edition('zofra', 'Zofra', 25, '#A33A2A', '#FAE5E1'),
  pemrickApp: edition('pemrick', 'Pemrick', 26, '#34627A', '#E1EDF3'),
} satisfies Record<string, Edition>;

export type EditionFlag = keyof typeof editions;

/** What some editions have of their own, by their codes: `{ [dravoApp]: … }`. */
export type ByEdition<Value> = { [Code in (typeof editions)[EditionFlag]['code']]?: Value };

/** Returns the flag of a code. An unknown code gets the demonstration's. */
export const flagOf = (code: string): EditionFlag =>
  (Object.keys(editions) as EditionFlag[]).find((flag) => editions[flag].code === code) ?? 'demoApp';

export const editionOf = (code: string): Edition => ({ ...editions[flagOf(code)], code });
