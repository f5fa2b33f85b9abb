/** The codes of `TYPE_DASHBOARD` that the server offers to an employee, as one text on the first row. */
export interface DashboardMenuRow {
  menuList?: unknown;
}

/** The codes that occur anywhere in the menu, in the order of the summary: "SELLOUTBYCATE" offers "SELLOUT", too. */
export const codesWithin = (menuList: unknown, codes: readonly string[]) =>
  codes.filter((code) => String(menuList ?? '').includes(code));

/** The codes of the menu, in its order. Only a text in double quotes between the commas is a code. */
export const codesListed = (menuList: unknown) =>
  String(menuList)
    .split(',')
    .flatMap((piece) => /^\s*"([^"\\]*)"\s*$/.exec(piece)?.[1] ?? []);
