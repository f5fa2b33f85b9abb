import { useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isNetworkConnection } from '@/core/network/network';
import { AppText } from '@/core/view/AppText';
import { URLDEFAULT } from '@/editions/config';
import { onNetworkChange } from '@/platform/network';
import { header, space } from '@/Themes/tokens';

const slowAfter = 5000;

/** Whether a request to the field server takes too long or fails. */
async function isSlow() {
  const start = Date.now();
  try {
    await fetch(`${URLDEFAULT}public/time`);
    return Date.now() - start > slowAfter;
  } catch (error) {
    console.log(`network test: ${error}`);
    return true;
  }
}

/** Lies above every screen while the phone is offline, or after a slow start, until it is pressed. */
export function NetworkChecking() {
  const insets = useSafeAreaInsets();
  const [slow, setSlow] = useState(false);
  const [connected, setConnected] = useState(true);

  useEffect(() => void isSlow().then(setSlow), []);
  useEffect(() => {
    void isNetworkConnection().then(setConnected);
    return onNetworkChange((state) => setConnected(state.connected));
  }, []);

  if (connected && !slow) return null;
  const hide = () => {
    setSlow(false);
    setConnected(true);
  };
  return (
    // The buttons of the header below it stay in reach.
    <View pointerEvents="box-none" style={[styles.banner, { paddingTop: insets.top }]}>
      <Pressable role="alert" onPress={hide} style={styles.message}>
        <ActivityIndicator size="small" color="#fff" />
        <AppText maxFontSizeMultiplier={1} style={styles.text}>
          {connected ? 'Mạng không ổn định...' : 'Không có kết nối mạng...'}
        </AppText>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: header.button,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  message: {
    minHeight: header.height,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
  },
  text: { flexShrink: 1, color: '#fff', fontSize: 18, fontWeight: '700' },
});
