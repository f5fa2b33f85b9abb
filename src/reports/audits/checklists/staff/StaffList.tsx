import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { GroupedList } from '@/components/list/GroupedList';
import { NumberField } from '@/components/number/NumberField';
import { ListRow } from '@/components/view/ListRow';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { removeOne } from '@/core/view/doubleTap';
import { space } from '@/Themes/tokens';
import { editStaff } from './EditStaff';
import { StaffForm } from './StaffForm';
import { countField, nobody, type Staff, type StaffCategory, type StaffEntry, staffOf, withNew } from './staff';

interface Props {
  category: StaffCategory;
  isOpen: boolean;
  /** The person in the form, who is not added yet. */
  begun?: StaffEntry;
  /** Called at every keystroke, and without an entry once the person is added. */
  onBegun: (entry?: StaffEntry) => void;
  onCount: (quantityFSM: number | null) => void;
  /** `change` gets the latest staff. */
  onChange: (change: (staff: Staff[]) => Staff[]) => void;
}

/** How many people sell a category at the store, and who they are. */
export function StaffList({ category, isOpen, begun = nobody, onBegun, onCount, onChange }: Props) {
  const { accent, danger } = useColors();
  const edit = (staff: Staff) =>
    editStaff({
      staff,
      onSave: (entry) => onChange((all) => all.map((one) => (one.id === staff.id ? { ...one, ...entry } : one))),
    });
  const add = (entry: StaffEntry) => {
    onChange((all) => withNew(all, entry));
    onBegun();
  };
  const remove = ({ id }: Staff) => removeOne(() => onChange((all) => all.filter((one) => one.id !== id)));
  return (
    <GroupedList
      rows={staffOf(category)}
      extraData={isOpen}
      empty="Chưa có thông tin nhân viên"
      header={
        <View style={styles.head}>
          <View style={styles.line}>
            <AppText style={styles.name}>Nhập số lượng FSM</AppText>
            <NumberField
              name={countField(category)}
              label="Nhập số lượng FSM"
              placeholder="SL"
              value={category.quantityFSM}
              editable={isOpen}
              onChange={onCount}
              style={styles.count}
            />
          </View>
          {isOpen && <StaffForm entry={begun} onChange={onBegun} action="Thêm" onSave={add} />}
        </View>
      }
      renderRow={(staff) => (
        <ListRow>
          <View style={styles.name}>
            <AppText>{`Tên : ${staff.name}`}</AppText>
            <AppText>{`Sđt : ${staff.phone}`}</AppText>
          </View>
          {isOpen && (
            <>
              <ButtonAction iconName="create" iconSize={20} iconColor={accent} onPress={() => edit(staff)} />
              <ButtonAction iconName="trash" iconSize={20} iconColor={danger} onPress={() => remove(staff)} />
            </>
          )}
        </ListRow>
      )}
    />
  );
}

const styles = StyleSheet.create({
  head: { gap: space.m, padding: space.l },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  name: { flex: 1 },
  count: { width: '36%' },
});
