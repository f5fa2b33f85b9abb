import { exactDistance, wholeDistance } from './distance';

/** What differs between the lists in the texts of a store. */
export interface CardWords {
  code: string;
  address: string;
  /** The format of the date. */
  day: string;
  distance: (kilometres: number | undefined) => string;
}

export const exactWords: CardWords = { code: 'Mã CH:', address: '', day: 'dddd D MMMM', distance: exactDistance };
export const shortWords: CardWords = { code: 'Mã CH: ', address: 'Đc: ', day: 'ddd, D MMMM', distance: wholeDistance };
