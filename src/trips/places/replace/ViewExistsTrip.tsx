/*
 * Shows which existing trip the current one replaces, and lets the user choose another or undo the
 * choice. `replacedBy` finds the present choice in `dataTrips`, `replaceable` gives the rows to
 * offer, and a pick goes to `onTripSelect` as an id. The choice isn't kept here, so the shown text
 * changes only when the props do.
 */
import { StyleSheet, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { doneAnimation } from '@/components/animation/animations';
import { FieldHead } from '@/components/form/FieldHead';
import { chooseOption } from '@/components/pick/OptionSheet';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { ChosenField } from '@/inputs/ChosenField';
import type { BusinessTripRow } from '@/storage/trips/trips';
import { space } from '@/Themes/tokens';
import type { Trip } from '../../model/trip';
import { nameOf } from '../../parts/names';
import { replaceable, replacedBy } from './replacing';

interface Props {
  dataTrips: readonly BusinessTripRow[];
  itemTrips: Trip;
  /** The choice can't be changed. */
  isLocked: boolean;
  /** Gets the id of the replaced trip, or null if the user takes the choice back. */
  onTripSelect: (idTrip: string | null) => void;
}

const title = 'Thay thế chuyến đã có';

/** The field for the trip that this one replaces. */
export function ViewExistsTrip({ dataTrips, itemTrips, isLocked, onTripSelect }: Props) {
  const { green } = useColors();
  const isConfirmed = isOn(itemTrips.confirmReplace);
  const replaced = replacedBy(itemTrips, dataTrips);
  const rows = replaceable(itemTrips, dataTrips);
  // Once the replacement is confirmed the field closes and the mark appears. It also closes when
  // no row can be offered.
  const isOpen = !isLocked && !isConfirmed && rows.length > 0;
  const choose = async () => {
    const options = rows.map((row) => ({ id: String(row.idTrip), name: nameOf(row) }));
    // Options carry their ids as text, so the present id must be text too for the strict
    // comparison below. With trip 5 replaced, picking "5" reports null and picking "7" reports
    // "7"; with none replaced, the pick is reported as it is.
    const now = replaced && String(replaced.idTrip);
    const id = await chooseOption({ title, options, chosen: [now] });
    // Choosing the same trip again takes the choice back.
    if (id) onTripSelect(id === now ? null : id);
  };
  return (
    <View style={styles.field}>
      <FieldHead title={title}>
        {isConfirmed && <Animation source={doneAnimation} loop={false} color={green} style={styles.mark} />}
      </FieldHead>
      <ChosenField
        label={title}
        icon="plane"
        text={replaced && nameOf(replaced)}
        hint={isOpen ? 'chọn chuyến cần thay thế' : 'Không có chuyến nào'}
        isOpen={isOpen}
        onPress={choose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: space.xs },
  mark: { width: 20, height: 20 },
});
