import { Pressable, StyleSheet } from 'react-native';

/** The area around a sheet or dialog, where a press can close it. */
export const Backdrop = ({ onPress }: { onPress?: () => void }) => (
  <Pressable aria-label="Đóng" disabled={!onPress} onPress={onPress} style={StyleSheet.absoluteFill} />
);
