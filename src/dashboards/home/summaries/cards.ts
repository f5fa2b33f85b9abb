import type { ComponentType } from 'react';
import type { CardProps } from '../cards/card';
import { useFigures } from '../cards/useFigures';
import { DashBoardTargetMYR } from '../targets/DashBoardTargetMYR';
import { codesListed, type DashboardMenuRow } from './menu';

/** The card of each code; null for a code that has none. Any other code has a table of targets. */
export type Cards = Record<string, ComponentType<CardProps> | null>;

export const cardOf = (cards: Cards, code: string) =>
  Object.hasOwn(cards, code) ? (cards[code] ?? null) : DashBoardTargetMYR;

/** The codes of a menu, in its order. A reply without codes keeps the known ones. */
export const useListedCodes = (menu: string) =>
  useFigures(menu, (rows: DashboardMenuRow[] | undefined) => {
    const { menuList } = rows?.[0] ?? {};
    return typeof menuList === 'string' ? codesListed(menuList) : undefined;
  });
