import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { Animation } from './Animation';

interface Props {
  /** The icon turns while this is true, and once more when it ends. */
  isLoop: boolean;
  sourceIcon: object;
}

/** The animated reload icon. The caller puts it into a button. */
export function IconAnimation({ isLoop, sourceIcon }: Props) {
  const { primary } = useColors();
  return (
    <View style={styles.disc}>
      <Animation source={sourceIcon} loop={isLoop} color={primary} style={styles.icon} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { width: 24, height: 24, borderRadius: 12, backgroundColor: 'rgb(241,242,247)', overflow: 'hidden' },
  icon: { width: 24, height: 24 },
});
