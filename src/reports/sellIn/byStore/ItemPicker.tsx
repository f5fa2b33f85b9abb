/*
 * Loads the rows for one kind of choice and shows them in a searchable list. The entry from
 * choiceOf supplies the loading, the opening filter, the mark of the current choice and the change
 * that a pressed row makes to the order.
 */
import { PeriodBody } from '@/components/period/PeriodBody';
import { PickList } from '@/components/pick/PickList';
import { useLoaded } from '@/core/view/useLoaded';
import { byCategory, choiceOf, type PickerProps } from './choices';

/** Lets the user pick a store, distributor, category or product for an order. */
export function ItemPicker({ typeSelect, order, listReport, stores = [], onPick }: PickerProps) {
  // There is no entry for TYPE_CALENDAR, so that type must not get here; pickerOf sends it to
  // DayPicker.
  const { label, load, shown, chosen, take } = choiceOf(typeSelect);
  const items = useLoaded(() => load(stores));
  return (
    <PeriodBody of={items} busyText="Đang tải dữ liệu">
      {(rows) => (
        <PickList
          rows={shown ? shown(rows, order) : rows}
          whole={rows}
          id="id"
          name="name"
          note="productCode"
          levels={byCategory}
          numbering=". "
          searchFor={`Tìm kiếm ${label}`}
          chosen={[chosen(order)]}
          onPress={(item) => onPick(take(item, order, listReport))}
        />
      )}
    </PeriodBody>
  );
}
