import { fieldsOf, type State } from './followed';
import type { Line } from './line';
import { OrderLine } from './OrderLine';

interface Props {
  item: Line;
  state: State;
  busy: boolean;
  onChange: (change: Line) => void;
}

/** A line of an older order. */
export const DetailOrderItem = ({ item, state, busy, onChange }: Props) => (
  <OrderLine line={item} fields={fieldsOf(state)} busy={busy} onChange={(name, count) => onChange({ [name]: count })} />
);
