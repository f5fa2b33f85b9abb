import * as editions from './editions';
import { type CardProps, TripCard } from './TripCard';

// The card of a trip as each edition has it.

export const ItemResultDefault = (props: CardProps) => <TripCard {...props} edition={editions.standard} />;
export const ItemResultNolwen = (props: CardProps) => <TripCard {...props} edition={editions.nolwen} />;
export const ItemResultHBN = (props: CardProps) => <TripCard {...props} edition={editions.halbrin} />;
export const ItemResultJWP = (props: CardProps) => <TripCard {...props} edition={editions.tovrin} />;
export const ItemResultJorvek = (props: CardProps) => <TripCard {...props} edition={editions.jorvek} />;
export const ItemResultKembly = ItemResultJorvek;
export const ItemResultNRL = (props: CardProps) => <TripCard {...props} edition={editions.myrro} />;
export const ItemResultBellun = (props: CardProps) => <TripCard {...props} edition={editions.bellun} />;
export const ItemResultGarvo = (props: CardProps) => <TripCard {...props} edition={editions.garvo} />;
export const ItemResultLumora = (props: CardProps) => <TripCard {...props} edition={editions.lumora} />;
export const ItemResultWendal = (props: CardProps) => <TripCard {...props} edition={editions.wendal} />;
