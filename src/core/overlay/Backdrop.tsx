import { Pressable, StyleSheet } from 'react-native';

/** Lies beside what opened over the page: a press closes that. */
export const Backdrop = ({ onPress }: { onPress?: () => void }) => (
  <Pressable aria-label="Đóng" disabled={!onPress} onPress={onPress} style={StyleSheet.absoluteFill} />
);
