import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';

export interface LoadingProps {
  /** The view exists only while this is true. */
  isLoading?: boolean | null;
  title?: string | null;
  /** The caller's placement of the view. */
  styles?: StyleProp<ViewStyle>;
  /** Shows the countdown, in editions that have one only for their home screen. */
  isHome?: boolean;
  titleStyle?: StyleProp<TextStyle>;
}

export function LoadingDefault({ isLoading, title, styles }: Pick<LoadingProps, 'isLoading' | 'title' | 'styles'>) {
  const colors = useColors();
  if (isLoading !== true) return null;
  return (
    <View role="status" style={[styles, own.view]}>
      <ActivityIndicator size="small" color={colors.dark} />
      <AppText style={[own.title, { color: colors.accent }]}>{title || 'Đang tải...'}</AppText>
    </View>
  );
}

const own = StyleSheet.create({
  view: { alignItems: 'center', justifyContent: 'center', paddingVertical: space.m },
  title: { margin: 5, fontWeight: '700', textAlign: 'center' },
});
