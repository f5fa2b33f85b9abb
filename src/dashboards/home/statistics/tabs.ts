/** The codes whose cards stand under a tab: those of expensive goods under that of all sales. */
export const shownUnder = (selected: string | undefined, codes: readonly string[]) =>
  codes.filter((code) => (code === 'SELLOUTBYHIEND' ? 'SELLOUT' : code) === selected);
