import type { Column } from '../database/rows';
import type { displayCompetitor } from '../tables';
import { entered } from '../visitRows/entered';

type Name = Column<typeof displayCompetitor>;

/**
 * How far down a report counts the other brands, each in rows of its own. A row is of the last level here of which it
 * fills a column.
 */
const columns = {
  brand: ['divisionId'],
  category: ['categoryId'],
  subCategory: ['subCatId'],
  // What a store last had may lack the name.
  model: ['modelName', 'isAddProduct'],
} satisfies Record<string, Name[]>;

export type Level = keyof typeof columns;
const levels = Object.keys(columns) as Level[];

/** What the rows of a level leave empty. */
export const emptyAt = (level: Level): Name[] =>
  levels.slice(levels.indexOf(level) + 1).flatMap((finer) => columns[finer]);

/** SQL: the rows of a level, of whatever visit. */
export function rowsAt(level: Level) {
  const own = columns[level].map(entered).join(' OR ');
  const conditions = [`(${own})`, ...emptyAt(level).map((name) => `NOT ${entered(name)}`)];
  return `(SELECT * FROM displayCompetitor WHERE ${conditions.join(' AND ')})`;
}
