import type { POPOrderLine } from '@/storage/posm/warehouse';

/** A line of an order, as the server keeps it; all that it says goes back. */
export type Line = Partial<POPOrderLine>;

/** Some lines were made of records that spell their members with a small letter. */
const otherSpelling: Partial<Record<keyof Line, string>> = {
  POPId: 'popId',
  POPName: 'popName',
  Image: 'image',
  Quantity: 'quantity',
  TotalPOP: 'totalPOP',
};

export const memberOf = (line: Line, name: keyof Line) =>
  line[name] ?? (line as Record<string, Line[keyof Line]>)[otherSpelling[name] ?? name];

export const nameOf = (line: Line) => String(memberOf(line, 'POPName') ?? '');

/** What is shown of a line, or entered there. */
export interface LineField {
  label: string;
  name: keyof Line;
  isOpen?: boolean;
}
