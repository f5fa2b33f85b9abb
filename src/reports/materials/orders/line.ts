import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { POPOrderLine } from '@/storage/materials/warehouse';

/** A line of an order. All its members are sent back to the server. */
export type Line = Partial<POPOrderLine>;

type AsMade = Line & Partial<Record<'popId' | 'popName' | 'image' | 'quantity' | 'totalPOP', Line[keyof Line]>>;

/** Reads the lines of an order, even if the names of their members begin with a small letter. */
export const linesIn = (content: unknown): Line[] =>
  (listIn<AsMade>(content) ?? []).map((line) => ({
    POPId: line.popId,
    POPName: line.popName,
    Image: line.image,
    Quantity: line.quantity,
    TotalPOP: line.totalPOP,
    ...line,
  }));

/** The ordered materials and quantities, sorted so that equal orders compare as equal. */
export const askedIn = (content: readonly object[]) =>
  linesIn(content)
    .filter(({ UserInput }) => Number(UserInput))
    .map(({ POPId, POPName, UserInput }) => ({ POPId, POPName, UserInput: Number(UserInput) }))
    .sort((one, other) => Number(one.POPId) - Number(other.POPId));

export const nameOfAsked = (lines: ReturnType<typeof askedIn>) =>
  lines.map(({ POPName, UserInput }) => phrase`${POPName} (${UserInput})`).join(', ');

/** A quantity of a line, which is shown or can be entered. */
export interface LineField {
  label: string;
  name: keyof Line;
  isOpen?: boolean;
}
