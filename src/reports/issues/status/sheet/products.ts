import type { IssueProductOption } from './choices';

/** A chosen product, with the text that the question asks for under a name of its own. */
export type ChosenProduct = IssueProductOption & Record<string, unknown>;

/** The chosen products after a press on one. */
export const chosenAfter = (chosen: readonly ChosenProduct[], product: IssueProductOption): ChosenProduct[] => {
  const others = chosen.filter(({ Id }) => Id !== product.Id);
  return others.length < chosen.length ? others : [...chosen, { ...product, isSelect: 1 }];
};

/** The same with another text for one of them; those without have none. */
export const withInfo = (
  chosen: readonly ChosenProduct[],
  product: IssueProductOption,
  name: string,
  text: string,
): ChosenProduct[] =>
  chosen.map((entry) => ({ ...entry, [name]: entry.Id === product.Id ? text : entry[name] || null }));
