/*
 * Draws a black box 300 high with a white frame over it, and mounts the back camera inside once
 * access is granted. Each code that the camera view reports goes straight to the caller's
 * onReadCode.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useCameraAccess } from '@/photos/camera/useCameraAccess';
import { CameraView } from '@/platform/cameraView';
import { radius } from '@/Themes/tokens';

/** A camera view that reads any kind of barcode. */
export function ScanCode({ onReadCode }: { onReadCode: (code: string) => void }) {
  // Focus is part of the condition for mounting, so the camera is taken down while another screen
  // has the focus and comes back on return.
  const isFocused = useIsFocused();
  const mayUse = useCameraAccess('Cấp quyền truy cập máy ảnh', 'Phần mềm cần sử dụng máy ảnh để quét mã');
  return (
    <View style={styles.camera}>
      {mayUse && isFocused && <CameraView lens="back" allCodes onCode={onReadCode} />}
      <View style={styles.frame} />
    </View>
  );
}

const styles = StyleSheet.create({
  camera: { height: 300, alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: '#000' },
  frame: { width: 300, maxWidth: '90%', height: 200, borderWidth: 2, borderColor: '#fff', borderRadius: radius.m },
});
