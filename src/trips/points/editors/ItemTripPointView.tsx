import type { ComponentType } from 'react';
import type { TripKind } from '../../model/kinds';
import { ItemTripPointBellun } from './ItemTripPointBellun';
import { LodgingPoint } from './LodgingPoint';
import type { PointProps } from './PointCard';

/** Hotels are paid up to a cap, meals by the day. */
export const ItemTripPointJorvek = (props: PointProps) => <LodgingPoint {...props} hasWay />;
/** Like `ItemTripPointJorvek`, but hides costs whose nights or days are 0. */
export const ItemTripPointDefault = (props: PointProps) => <LodgingPoint {...props} hasWay hidesNone />;
/** The costs of hotels and meals are typed. */
export const ItemTripPointKembly = (props: PointProps) => (
  <LodgingPoint {...props} hotelHint="Tối đa Tỉnh 800,000đ, Hà Nội, HCM 1,000,000đ" />
);
/** The kilometres come first, because all costs depend on them. */
export const ItemTripPointGarvo = (props: PointProps) => <LodgingPoint {...props} needsKmFirst />;

const editors: Partial<Record<TripKind, ComponentType<PointProps>>> = {
  jorvek: ItemTripPointJorvek,
  kembly: ItemTripPointKembly,
  bellun: ItemTripPointBellun,
  plx: ItemTripPointGarvo,
};

/** The fields of a point, in the variant for its edition. */
export function ItemTripPointView(props: PointProps) {
  const Editor = editors[props.points.terms.edition.kind] ?? ItemTripPointDefault;
  return <Editor {...props} />;
}
