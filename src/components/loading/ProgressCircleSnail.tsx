import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Spinner } from './Spinner';

interface Props {
  Title?: string;
  isShowing?: boolean;
}

/** The loading view of a few older screens. */
export function ProgressCircleSnail({ Title = 'Vui lòng chờ', isShowing = false }: Props) {
  const { dark } = useColors();
  if (!isShowing) return null;
  return (
    <View role="status" style={styles.view}>
      <Spinner size={40} width={3} color={dark} />
      <AppText>{Title}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { width: '100%', height: '70%', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
