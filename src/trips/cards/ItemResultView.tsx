/*
 * Chooses the trip card for the current trip kind. Each variant is the same `TripCard` with
 * another edition object bound to it, so the differences lie in `editions` and not in separate
 * components.
 */
import type { ComponentType } from 'react';
import { type TripKind, useTripKind } from '../model/kinds';
import * as editions from './editions';
import { type CardProps, TripCard } from './TripCard';

/**
 * Call this at module level only. A component made during a render would be a new type each time,
 * and React would mount the card again and drop its state.
 */
const card = (edition: editions.CardEdition) => (props: CardProps) => <TripCard {...props} edition={edition} />;

export const ItemResultDefault = card(editions.standard);
export const ItemResultNolwen = card(editions.nolwen);
export const ItemResultHBN = card(editions.halbrin);
export const ItemResultJWP = card(editions.tovrin);
export const ItemResultJorvek = card(editions.jorvek);
/**
 * The same component under a second name, so a change to that edition affects both kinds.
 */
export const ItemResultKembly = ItemResultJorvek;
export const ItemResultNRL = card(editions.myrro);
export const ItemResultBellun = card(editions.bellun);
export const ItemResultGarvo = card(editions.plx);
export const ItemResultLumora = card(editions.lumora);
export const ItemResultWendal = card(editions.wendal);

/**
 * Partial on purpose: a kind without an entry gets `ItemResultDefault`.
 */
const cards: Partial<Record<TripKind, ComponentType<CardProps>>> = {
  nolwen: ItemResultNolwen,
  halbrin: ItemResultHBN,
  tovrin: ItemResultJWP,
  jorvek: ItemResultJorvek,
  kembly: ItemResultKembly,
  myrro: ItemResultNRL,
  bellun: ItemResultBellun,
  plx: ItemResultGarvo,
  lumora: ItemResultLumora,
  wendal: ItemResultWendal,
};

/** The card of a trip in the list, in the variant for this edition. */
export function ItemResultView(props: CardProps) {
  const ItemResult = cards[useTripKind()] ?? ItemResultDefault;
  return <ItemResult {...props} />;
}
