/*
 * Renders the modal that covers the home while `useDeviceAccess` reports the phone as locked. The
 * hook owns all the state: the device code, the server's message and the short-lived reply to a
 * request. The component draws these and passes presses back, so that the employee can copy the
 * code, ask for registration or sign out. A request changes only the reply on the screen, not the
 * lock.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { AppModal } from '@/components/modal/AppModal';
import { Button } from '@/components/view/Button';
import type { Employee } from '@/core/session/record';
import { onSignOut } from '@/core/session/signOut';
import { useAppDispatch, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { device } from '@/platform/device';
import { copyText } from '@/platform/outside';
import { font, space, touch } from '@/Themes/tokens';
import { useDeviceAccess } from './useDeviceAccess';

/** Covers the home while the server has not registered the phone for the account. Only the server opens it again. */
export function LockDevice({ userinfo }: { userinfo: Partial<Employee> }) {
  const { accent, danger, light, surface } = useColors();
  const dispatch = useAppDispatch();
  // The hook stores the code before it asks the server, so `deviceCode` is set by the time
  // `isLocked` can turn true. Until a reply has come the access is undefined, which does not count
  // as locked.
  const { deviceCode, isLocked, message, answer, register, unlock } = useDeviceAccess(userinfo);
  // Shared by the server's message and the reply to a request, so that both stand out in the same
  // way.
  const warning = { color: readable(danger, light) };
  // `message` falls back with `||`, not `??`, so that an empty text also gives the default
  // sentence. `!!answer` turns the empty string into false, as React Native does not take bare
  // text inside a `View`.
  return (
    <AppModal visible={isLocked} isLocked onClose={unlock}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.upper}>
          <Icon name="lock" size={96} color={accent} />
        </View>
        <AppText role="alert" style={[styles.message, warning]}>
          {message || 'Tài khoản này chưa được đăng ký sử dụng trên thiết bị này.'}
        </AppText>
        <AppText style={styles.centred}>
          Nếu bạn muốn sử dụng hãy gửi mã thiết bị & tài khoản này để yêu cầu đăng ký sử dụng.
        </AppText>
        <Press onPress={() => copyText(deviceCode)} style={[styles.code, { borderColor: surface }]}>
          <AppText style={styles.codeText}>Mã thiết bị {deviceCode}</AppText>
          <Icon name="copy" size={18} />
        </Press>
        {!!answer && (
          <AppText role="status" style={[styles.centred, warning]}>
            {answer}
          </AppText>
        )}
        <View style={styles.buttons}>
          <Button title="Gửi yêu cầu đăng ký" onPress={register} style={styles.button} />
          <Button title="Thoát tài khoản" kind="danger" onPress={() => onSignOut(dispatch)} style={styles.button} />
        </View>
        <AppText style={styles.version}>Phiên bản ứng dụng {device.version}</AppText>
      </ScrollView>
    </AppModal>
  );
}

/**
 * `flexGrow` lets a short page fill the modal, so that `upper` can take the spare height. A longer
 * page grows past the screen and scrolls, with `upper` still at least 200 points high.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: space.l, gap: space.m },
  upper: { flex: 1, minHeight: 200, alignItems: 'center', justifyContent: 'center' },
  message: { fontWeight: '700', textAlign: 'center' },
  centred: { textAlign: 'center' },
  code: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.m, borderBottomWidth: 1 },
  codeText: { flex: 1 },
  buttons: { flexDirection: 'row', gap: space.s },
  button: { flex: 1 },
  version: { fontSize: font.small, textAlign: 'center', marginTop: 'auto', paddingTop: space.l },
});
