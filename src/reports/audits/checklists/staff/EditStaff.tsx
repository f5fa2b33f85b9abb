import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';
import { StaffForm } from './StaffForm';
import type { Staff, StaffEntry } from './staff';

interface Payload {
  staff: Staff;
  onSave: (entry: StaffEntry) => void;
}

function EditStaff({ payload: { staff, onSave }, close }: SheetProps<Payload>) {
  const [entry, setEntry] = useState<StaffEntry>(staff);
  const save = (entry: StaffEntry) => {
    onSave(entry);
    close();
  };
  return (
    <View style={styles.sheet}>
      <SheetTitle>Chỉnh sửa thông tin</SheetTitle>
      <StaffForm entry={entry} onChange={setEntry} action="Sửa" onSave={save}>
        <Button kind="quiet" title="Huỷ bỏ" onPress={() => close()} style={styles.button} />
      </StaffForm>
    </View>
  );
}

/** Corrects the name and the phone number of somebody. */
export const editStaff = registerSheet('editStaff', EditStaff);

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: space.l, paddingBottom: space.l },
  button: { flex: 1 },
});
