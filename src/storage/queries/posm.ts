import { query } from '../database';

/** The kinds of material whose names hold the text. */
export const getPOSM = (search: string | null) =>
  query<{ id: number; name: string | null }>(
    "SELECT id, itemName AS name FROM posm WHERE ?1 = '' OR INSTR(LOWER(itemName), LOWER(?1))",
    [search ?? ''],
  );
