import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { shortestNote } from '@/core/format/validation';
import { confirm, MessageInfo } from '@/core/overlay/dialogs';
import { space } from '@/Themes/tokens';
import { dayQuestions } from './sendMark';

interface Payload {
  title: string;
  reason: RefObject<string>;
}

/** Asks why the day ends without attendance. Returns true if the user confirms the end. */
function ReasonSheet({ payload: { title, reason }, close }: SheetProps<Payload, boolean>) {
  const cancel = () => {
    reason.current = '';
    close();
  };
  const accept = async () => {
    if (!reason.current) return MessageInfo('Bạn chưa nhập lí do không check In/Out cửa hàng');
    if (reason.current.length < shortestNote) return MessageInfo('Nhập lí do ít nhất 5 kí tự');
    if (await confirm(...dayQuestions.Z, 'Ok', 'Huỷ')) close(true);
  };
  return (
    <View style={styles.sheet}>
      <SheetTitle>{title}</SheetTitle>
      <FormGroup
        editable
        multiline
        numberOfLines={3}
        title="Nhập lý do"
        placeholder="Nhập ghi chú ở đây"
        defaultValue={reason.current}
        handleChangeForm={(text) => {
          reason.current = text;
        }}
        useClearAndroid={false}
      />
      <View style={styles.buttons}>
        <Button title="Huỷ" kind="quiet" onPress={cancel} style={styles.button} />
        <Button title="Xác nhận" onPress={accept} style={styles.button} />
      </View>
    </View>
  );
}

export const askReason = registerSheet('noteSheetStop', ReasonSheet, { locked: true });

const styles = StyleSheet.create({
  sheet: { gap: space.m, paddingHorizontal: space.l, paddingBottom: space.l },
  buttons: { flexDirection: 'row', gap: space.m },
  button: { flex: 1 },
});
