import { useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';
import { useForeground } from '@/core/events/hooks';
import { isNetworkConnection, reconnecting } from '@/core/network/network';
import { pushStrip } from '@/core/overlay/overlay';
import { AppText } from '@/core/view/AppText';
import { URLDEFAULT } from '@/editions/config';
import { appState } from '@/platform/appState';
import { onNetworkChange } from '@/platform/network';
import { space, touch } from '@/Themes/tokens';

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

/**
 * Shows a banner above every screen while the phone is offline, or if the network was slow at the start. A press hides
 * it.
 */
export function NetworkChecking() {
  const [slow, setSlow] = useState(false);
  const [connected, setConnected] = useState(true);

  const look = () => void isNetworkConnection().then(setConnected);

  useEffect(() => void isSlow().then(setSlow), []);
  useEffect(look, []);
  // Since Android 15, an application has no network while the user is away. That is no reason for the banner, so changes
  // don't count then, and the connection is looked up after the return.
  useEffect(() => onNetworkChange((state) => appState() === 'active' && setConnected(state.connected)), []);
  useForeground(() => void setTimeout(look, reconnecting));

  const text = connected ? slow && 'Mạng không ổn định...' : 'Không có kết nối mạng...';
  useEffect(() => {
    if (!text) return;
    const hide = () => {
      setSlow(false);
      setConnected(true);
    };
    return pushStrip({ edge: 'top', node: <Banner text={text} onPress={hide} /> });
  }, [text]);
  return null;
}

const Banner = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="alert" onPress={onPress} style={styles.banner}>
    <ActivityIndicator size="small" color="#fff" />
    <AppText style={styles.text}>{text}</AppText>
  </Pressable>
);

const styles = StyleSheet.create({
  banner: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
  },
  text: { flexShrink: 1, color: '#fff', fontSize: 18, fontWeight: '700' },
});
