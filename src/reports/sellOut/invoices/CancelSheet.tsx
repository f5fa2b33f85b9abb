import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';

/** Cancels the invoice and returns whether that succeeded. */
type Cancel = (note: string) => Promise<boolean>;

function CancelSheet({ payload: cancel, close }: SheetProps<Cancel>) {
  const [note, setNote] = useState('');
  return (
    <View style={styles.sheet}>
      <FormGroup
        editable
        title="Ghi chú huỷ hoá đơn"
        placeholder="Nhập ghi chú ở đây"
        value={note}
        handleChangeForm={setNote}
      />
      <Button
        kind="danger"
        title="Huỷ hoá đơn"
        onPress={async () => {
          if (await cancel(note)) close();
        }}
      />
    </View>
  );
}

export const askToCancel = registerSheet('cancelInvoice', CancelSheet);

const styles = StyleSheet.create({ sheet: { gap: space.m, padding: space.l } });
