import type { ComponentType } from 'react';
import { type TripKind, useTripKind } from '../model/kinds';
import * as cards from './cards';
import type { CardProps } from './TripCard';

const editions: Partial<Record<TripKind, ComponentType<CardProps>>> = {
  nolwen: cards.ItemResultNolwen,
  halbrin: cards.ItemResultHBN,
  tovrin: cards.ItemResultJWP,
  jorvek: cards.ItemResultJorvek,
  kembly: cards.ItemResultKembly,
  myrro: cards.ItemResultNRL,
  bellun: cards.ItemResultBellun,
  plx: cards.ItemResultGarvo,
  lumora: cards.ItemResultLumora,
  wendal: cards.ItemResultWendal,
};

/** A trip of the list, as the edition shows it. */
export function ItemResultView(props: CardProps) {
  const ItemResult = editions[useTripKind()] ?? cards.ItemResultDefault;
  return <ItemResult {...props} />;
}
