import type { IssueProductOption } from './choices';

/** A chosen product. The text that the question asks for is in the member that `subInfo` names. */
export type ChosenProduct = IssueProductOption & Record<string, unknown>;

/** The chosen products after a press on one. */
export const chosenAfter = (chosen: readonly ChosenProduct[], product: IssueProductOption): ChosenProduct[] => {
  const others = chosen.filter(({ Id }) => Id !== product.Id);
  return others.length < chosen.length ? others : [...chosen, { ...product, isSelect: 1 }];
};

/** The chosen products with a new text for one of them. In the others an empty text becomes null. */
export const withInfo = (
  chosen: readonly ChosenProduct[],
  product: IssueProductOption,
  name: string,
  text: string,
): ChosenProduct[] =>
  chosen.map((entry) => ({ ...entry, [name]: entry.Id === product.Id ? text : entry[name] || null }));
