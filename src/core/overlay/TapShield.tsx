import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { doubleTap } from '../view/doubleTap';

/**
 * Covers what has just opened, so that the second tap of a double tap neither closes it nor selects something in it.
 */
export function TapShield() {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    const end = setTimeout(() => setUp(false), doubleTap);
    return () => clearTimeout(end);
  }, []);
  return isUp && <View style={styles.shield} />;
}

/** Must cover a page's header, which has a `zIndex` of 1. */
const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 1 } });
