import type { AddressName } from './addresses';

/** What an edition sets for itself; everything else follows from these lines. */
export interface Edition {
  /** Short code of the build, also part of the install addresses. */
  code: string;
  /** Display name. */
  name: string;
  color: string;
  lightColor: string;
  /** Titles and icons on `color`; white unless set. */
  contentColor?: string;
  /** The edition's own brand among the products; 0 when it has none. */
  brandId: number;
  /** Base address of the field server, with the closing "/". */
  server: string;
  /** Endpoints that lie elsewhere than under `server`. */
  addresses?: Partial<Record<AddressName, string>>;
}

const edition = (code: string, name: string, brandId: number, color: string, lightColor: string): Edition => ({
  code,
  name,
  color,
  lightColor,
  brandId,
  server: `https://${code}.field.quellora.example/`,
});

/** One record an edition, under the name of its flag. */
export const editions = {
  tovrinApp: edition('tovrin', 'Tovrin', 1, '#0B5FB0', '#DCEBFA'),
  demoApp: { ...edition('demo', 'Quellora', 1, '#17568C', '#DDEAF6'), server: 'http://localhost:4600/' },
  jothaApp: edition('jotha', 'Jotha', 2, '#8A1F5C', '#F7E1EE'),
  dravoApp: edition('dv', 'Dravo', 3, '#B3261E', '#FBE3E1'),
  volnaApp: edition('volna', 'Volna', 4, '#006A8E', '#DAF0F7'),
  zephApp: edition('zeph', 'Zeph', 5, '#3F4FA8', '#E4E7F8'),
  dunmaroApp: edition('dunmaro', 'Dunmaro', 6, '#1D6B45', '#DDF1E6'),
  wexlaApp: edition('wexla', 'Wexla', 7, '#A23B00', '#FBE7DC'),
  brannocApp: edition('brannoc', 'Brannoc', 8, '#5B3A8E', '#EBE3F7'),
  lumoraApp: edition('lumora', 'Lumora', 9, '#7A5200', '#F8EDD6'),
  ravenelApp: edition('rosk', 'Ravenel', 10, '#2F3E52', '#E2E8F0'),
  sorvelApp: edition('sorvel', 'Sorvel', 11, '#9C2745', '#F9E2E8'),
  glnApp: edition('gln', 'GLN', 12, '#00695C', '#D9F0ED'),
  ferroxApp: edition('ferrox', 'Ferrox', 13, '#C02020', '#FBE1E1'),
  nolwenApp: edition('nolwen', 'Nolwen', 14, '#1565A7', '#DDECF9'),
  velmarApp: edition('velmar', 'Velmar', 15, '#2E6B1F', '#E2F1DD'),
  quiraApp: edition('quira', 'Quira', 16, '#6A3FB5', '#ECE4F9'),
  ardwenApp: edition('ardwen', 'Ardwen', 17, '#8C4A12', '#F7E8DB'),
  bellunApp: edition('bellun', 'Bellun', 18, '#0A6E8A', '#DBF0F6'),
  halbrinApp: edition('halbrin', 'Halbrin', 19, '#4A5A16', '#EBF0D8'),
  myrroApp: edition('myrro', 'Myrro', 20, '#A12A78', '#F9E2F1'),
  officeApp: edition('office', 'Office', 0, '#255A9B', '#E0EAF7'),
  jorvekApp: edition('jorvek', 'Jorvek', 21, '#B02A37', '#FAE2E4'),
  plxApp: edition('plx', 'PLX', 22, '#1F4E79', '#DFE9F3'),
  kemblyApp: edition('kwb', 'Kembly', 23, '#00707A', '#D9F1F3'),
  wendalApp: edition('wendal', 'Wendal', 24, '#7B3F9D', '#F0E4F7'),
  zofraApp: edition('zofra', 'Zofra', 25, '#A33A2A', '#FAE5E1'),
  pemrickApp: edition('pemrick', 'Pemrick', 26, '#34627A', '#E1EDF3'),
} satisfies Record<string, Edition>;

export type EditionFlag = keyof typeof editions;

/** The edition of a code; a code of none of them gets the demonstration's settings under its own name. */
export function editionOf(code: string): Edition {
  return Object.values<Edition>(editions).find((e) => e.code === code) ?? { ...editions.demoApp, code };
}
