import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { doubleTap } from '../view/doubleTap';

/** Lies over what has just opened: the second half of the double tap that opened it neither closes it nor chooses in it. */
export function TapShield() {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    const end = setTimeout(() => setUp(false), doubleTap);
    return () => clearTimeout(end);
  }, []);
  return isUp && <View style={styles.shield} />;
}

/** A page's header lies above what follows it. */
const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 1 } });
