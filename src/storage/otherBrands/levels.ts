import type { Column } from '../database/rows';
import type { displayCompetitor } from '../tables';
import { entered } from '../visitRows/entered';

type Name = Column<typeof displayCompetitor>;

/**
 * How finely a report counts the other brands. Each level has its own rows: a row belongs to the last of these levels
 * in whose columns it has a value.
 */
const columns = {
  brand: ['divisionId'],
  category: ['categoryId'],
  subCategory: ['subCatId'],
  // A model that the store last had may lack its name.
  model: ['modelName', 'isAddProduct'],
} satisfies Record<string, Name[]>;

export type Level = keyof typeof columns;
const levels = Object.keys(columns) as Level[];

/** The columns that are empty in the rows of a level. */
export const emptyAt = (level: Level): Name[] =>
  levels.slice(levels.indexOf(level) + 1).flatMap((finer) => columns[finer]);

/** SQL: the rows of a level in all visits. */
export function rowsAt(level: Level) {
  const own = columns[level].map(entered).join(' OR ');
  const conditions = [`(${own})`, ...emptyAt(level).map((name) => `NOT ${entered(name)}`)];
  return `(SELECT * FROM displayCompetitor WHERE ${conditions.join(' AND ')})`;
}
