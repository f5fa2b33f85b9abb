/*
 * Shows a cost line through `ItemView`, with a space after the title.
 */
import type { CostLine } from './costLines';
import { ItemView } from './ItemView';

export const CostItemView = ({ cost: { icon, title, amount } }: { cost: CostLine }) => (
  <ItemView iconName={icon} value={`${title} `} amount={amount} />
);
