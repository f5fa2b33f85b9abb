/** The codes whose cards are shown in a tab. The sell-out of expensive products is shown in the tab of all sell-out. */
export const shownUnder = (selected: string | undefined, codes: readonly string[]) =>
  codes.filter((code) => (code === 'SELLOUTBYHIEND' ? 'SELLOUT' : code) === selected);
