import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/view/Button';
import { EmptyState } from '@/components/view/EmptyState';
import { space } from '@/Themes/tokens';
import { useAppState, useColors } from '../state/store';
import { sendWaiting } from './sendWaiting';
import { useLogout } from './useLogout';

/**
 * Shown when a home, the drawer or the whole application cannot be drawn. Tries again after a sign-out, because a new
 * sign-in replaces what the last one has saved.
 */
export function Rescue({ onRetry }: { onRetry: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const { light } = useColors();
  const isSignedIn = useAppState((state) => !!state.userinfo.employeeId);
  const logout = useLogout();
  const [wasSignedIn] = useState(isSignedIn);
  const start = useEffectEvent(onRetry);
  useEffect(() => {
    if (wasSignedIn && !isSignedIn) start();
  }, [wasSignedIn, isSignedIn]);
  return (
    <View style={[styles.page, { backgroundColor: light, paddingBottom: bottom + space.xl }]}>
      <EmptyState
        text="Ứng dụng không hiển thị được"
        detail={isSignedIn ? 'Đăng xuất rồi đăng nhập lại không làm mất dữ liệu đã lưu trong máy.' : undefined}
        onRetry={onRetry}
        style={{ flex: 1 }}
      />
      {isSignedIn && (
        <>
          <Button title="Gửi chấm công và hình ảnh đang chờ" icon="cloud-upload-alt" onPress={sendWaiting} />
          <Button title="Đăng xuất" icon="sign-out-alt" kind="quiet" onPress={logout} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, gap: space.m, padding: space.xl } });
