/** What the first step asks for between the days and the note. */
export type Place = 'provinceFrom' | 'provinceTo' | 'provinceList' | 'addressFrom' | 'addressTo' | 'way';

/** How an edition asks where a trip goes. */
export interface PlacesEdition {
  /** In the order of the page. */
  places: readonly Place[];
  /** What the user may leave out. */
  mayLack?: readonly ('addressFrom' | 'addressTo' | 'note')[];
  /** Limits of the server's rules that it keeps. */
  limits?: readonly ('days' | 'provinces')[];
  /** The trip keeps the days with which it began. */
  hasFixedDays?: true;
  /** The menu may let the trip end in another month. */
  mayLeaveMonth?: true;
}

const twoPlaces = ['provinceFrom', 'addressFrom', 'provinceTo', 'addressTo'] as const;

export const standard: PlacesEdition = { places: twoPlaces, mayLack: ['note'], hasFixedDays: true };
export const halbrin: PlacesEdition = { places: twoPlaces };
export const lumora: PlacesEdition = {
  places: twoPlaces,
  mayLack: ['note'],
  limits: ['days', 'provinces'],
  mayLeaveMonth: true,
};
