import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, type TextInputInstance, View } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';
import { Animation } from '@/components/animation/Animation';
import { lockAnimation } from '@/components/animation/animations';
import { LoadingDefault } from '@/components/loading/LoadingDefault';
import { Button } from '@/components/view/Button';
import { plainAlert } from '@/core/overlay/dialogs';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';
import { PasswordField } from './PasswordField';
import { daysLeft, type Passwords, passwordFault } from './rules';
import { usePasswordChange } from './usePasswordChange';

interface Props {
  /** 1: the password was changed, or the user chose to do it later; 0: the user signed out. */
  onHideSheet: (code: 0 | 1) => void;
}

/** The sheet that asks for a new password when the old one expires soon or has expired. */
export function ChangePassword({ onHideSheet }: Props) {
  const colors = useColors();
  const days = useDaysLeft();
  const [form, setForm] = useState<Passwords>({ oldpass: '', newpass: '', confirmpass: '' });
  const [masked, setMasked] = useState(true);
  const { busy, change, signOut } = usePasswordChange(onHideSheet);
  const typing = useKeyboardState((keyboard) => keyboard.isVisible);
  const newpass = useRef<TextInputInstance>(null);
  const confirmpass = useRef<TextInputInstance>(null);

  const confirm = () => {
    Keyboard.dismiss();
    const fault = passwordFault(form);
    if (fault) plainAlert(fault);
    else void change(form);
  };
  const field = (name: keyof Passwords) => ({
    masked,
    onMask: () => setMasked(!masked),
    onChange: (text: string) => setForm((typed) => ({ ...typed, [name]: text })),
  });

  return (
    <ScrollView keyboardShouldPersistTaps="handled" bounces={false} contentContainerStyle={styles.sheet}>
      <AppText style={[styles.warning, { color: readable(colors.red, colors.light) }]}>
        {days > 0
          ? `Mật khẩu của bạn còn ${days} ngày nữa là hết hạn. Xin vui lòng đổi lại mật khẩu.`
          : 'Mật khẩu của bạn đã hết hạn. Xin vui lòng đổi lại mật khẩu.'}
      </AppText>
      <View style={styles.heading}>
        {!typing && !busy && <Animation source={lockAnimation} style={styles.picture} />}
        <LoadingDefault isLoading={busy} styles={styles.picture} />
        <AppText role="heading" style={styles.title}>
          Đổi mật khẩu
        </AppText>
      </View>
      <PasswordField title="Mật khẩu cũ" {...field('oldpass')} onNext={() => newpass.current?.focus()} />
      <PasswordField
        title="Mật khẩu mới"
        {...field('newpass')}
        ref={newpass}
        onNext={() => confirmpass.current?.focus()}
      />
      <PasswordField title="Xác nhận mật khẩu mới" {...field('confirmpass')} ref={confirmpass} onDone={confirm} />
      <View style={styles.buttons}>
        {days > 0 ? (
          <Button kind="danger" title="Để sau" disabled={busy} onPress={() => onHideSheet(1)} style={styles.button} />
        ) : (
          <Button kind="danger" title="Đăng xuất" disabled={busy} onPress={signOut} style={styles.button} />
        )}
        <Button
          title="Xác nhận"
          disabled={busy}
          onPress={confirm}
          style={[styles.button, { backgroundColor: colors.green, borderColor: colors.green }]}
        />
      </View>
    </ScrollView>
  );
}

/**
 * Keeps the first known date, because the sheet may open before the employee is loaded and closes after the session has
 * ended.
 */
function useDaysLeft() {
  const next = useAppState(({ userinfo }) => userinfo.nextDatePassWord);
  const [known, setKnown] = useState(next);
  if (next && !known) setKnown(next);
  return known ? daysLeft(known) : -1;
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: space.l, paddingBottom: space.l, gap: space.s },
  warning: { fontStyle: 'italic', textAlign: 'center' },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  picture: { width: 150, height: 150 },
  title: { flexShrink: 1, fontSize: font.large, fontWeight: '700' },
  buttons: { flexDirection: 'row', gap: space.s, marginTop: space.s },
  button: { flex: 1 },
});
