import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FaultPlace, useFault } from '@/components/form/fault';
import { Button } from '@/components/view/Button';
import { runChecks } from '@/core/checks/checks';
import { formatPhone, typedPhone } from '@/core/format/validation';
import { space } from '@/Themes/tokens';
import { entryChecks, type StaffEntry } from './staff';

interface Props {
  entry: StaffEntry;
  onChange: (entry: StaffEntry) => void;
  action: string;
  onSave: (entry: StaffEntry) => void;
  /** Shown beside the button. */
  children?: ReactNode;
}

/** The name and the phone number of somebody. */
export function StaffForm({ entry, onChange, action, onSave, children }: Props) {
  const [fault, showPlace] = useFault();
  const writeName = (name: string) => onChange({ ...entry, name });
  const writePhone = (text: string) => onChange({ ...entry, phone: typedPhone(text, entry.phone) });
  const save = async () => {
    if (await runChecks(entryChecks, entry, { showPlace })) onSave(entry);
  };
  return (
    <FaultPlace value={fault}>
      <View style={styles.form}>
        <FormGroup
          editable
          name="name"
          title="Tên FSM :"
          placeholder="Nhập tên FSM"
          value={entry.name}
          handleChangeForm={writeName}
        />
        <FormGroup
          editable
          name="phone"
          title="Sđt :"
          placeholder="Nhập số điện thoại"
          keyboardType="phone-pad"
          value={formatPhone(entry.phone)}
          handleChangeForm={writePhone}
        />
        <View style={styles.buttons}>
          {children}
          <Button title={action} onPress={save} style={styles.button} />
        </View>
      </View>
    </FaultPlace>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.m },
  buttons: { flexDirection: 'row', gap: space.m },
  button: { flex: 1 },
});
