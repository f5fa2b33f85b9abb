/*
 * Draws two overlays from one detected face: a border on its box, and a pair of glasses placed by
 * its eyes.
 */
import { StyleSheet, View } from 'react-native';
import type { Face } from '@/platform/cameraView/types';

/** A frame around a face, and glasses before its eyes. */
export function FaceFrame({ face, color }: { face: Face; color: string }) {
  const { x, y, width, height, rightEye, leftEye } = face;
  // Eyes at x 90 and 140 give 150: the glasses reach from 40 to 190, 50 beyond each eye.
  const span = Math.abs(leftEye.x - rightEye.x) + 100;
  return (
    <>
      <View testID="face" style={[styles.frame, { left: x, top: y, width, height, borderColor: color }]} />
      <View style={[styles.glasses, { left: rightEye.x - 50, top: rightEye.y - 60, width: span, height: span * 0.45 }]}>
        <View style={styles.glass} />
        <View style={styles.glass} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', borderWidth: 5 },
  glasses: { position: 'absolute', flexDirection: 'row' },
  glass: { flex: 1, borderWidth: 4, borderColor: '#fff', borderRadius: 999 },
});
