import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { toggled } from '@/components/chips/ChipBar';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { MessageAcept } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { PasswordField } from '@/core/screens/password/PasswordField';
import { onSignOut } from '@/core/session/signOut';
import { useAppDispatch } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { restart } from '@/platform/updates';
import { EmployeeAPI } from '@/storage/employee/EmployeeAPI';
import { space } from '@/Themes/tokens';
import { type Passwords, passwordFault } from './rules';

const fields: [keyof Passwords, string][] = [
  ['currentPassword', 'Mật khẩu cũ'],
  ['newPassword', 'Mật khẩu mới'],
  ['confirmNewPassword', 'Nhập lại mật khẩu mới'],
];

/** Asks for a new password. After the change, the user has to sign in again. */
function PasswordSheet({ close }: SheetProps) {
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useState<Passwords>({ currentPassword: '', newPassword: '', confirmNewPassword: '' });
  const [shown, setShown] = useState<readonly (keyof Passwords)[]>([]);
  const [busy, run] = useBusy();

  const signOut = async () => {
    if (await onSignOut(dispatch)) await restart();
  };
  const send = () =>
    run(async () => {
      Keyboard.dismiss();
      const fault = passwordFault(typed);
      if (fault) return ToastError(fault, 'Thông báo', 'top');
      const { isAccepted, text } = await EmployeeAPI.changePassword(typed);
      if (!isAccepted) return ToastError(text, 'Lỗi lưu dữ liệu', 'top');
      close();
      MessageAcept('Thông báo', text, signOut);
    });
  return (
    <ScrollView keyboardShouldPersistTaps="handled" bounces={false} contentContainerStyle={styles.sheet}>
      <SheetTitle>Đổi mật khẩu</SheetTitle>
      <View pointerEvents={busy ? 'none' : 'auto'} style={styles.fields}>
        {fields.map(([name, title]) => (
          <PasswordField
            key={name}
            title={title}
            masked={!shown.includes(name)}
            onMask={() => setShown(toggled(shown, name))}
            onChange={(text) => setTyped((known) => ({ ...known, [name]: text }))}
          />
        ))}
      </View>
      <View style={styles.buttons}>
        <Button kind="quiet" title="Đóng" disabled={busy} onPress={() => close()} style={styles.button} />
        <Button title="Cập nhật" busy={busy} onPress={send} style={styles.button} />
      </View>
    </ScrollView>
  );
}

export const askForPassword = registerSheet('changepass_info', PasswordSheet, { locked: true });

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: space.l, paddingBottom: space.l, gap: space.m },
  fields: { gap: space.m },
  buttons: { flexDirection: 'row', gap: space.m },
  button: { flex: 1 },
});
