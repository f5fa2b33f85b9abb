import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space, touch } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import { RefreshButton } from './RefreshButton';
import type { Figures } from './useFigures';

interface Props {
  title: Cell;
  icon?: string;
  figures: Figures;
  /** Without it the card takes no taps. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card that loads its own figures: all of it can be pressed, and the button beside its title loads them again. */
export function CardFrame({ title, icon = 'chart-bar', figures, onPress, style, children }: Props) {
  const { light, accent } = useColors();
  const Content = onPress ? Press : View;
  return (
    <View style={[{ backgroundColor: light }, style]}>
      <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false} contentContainerStyle={styles.whole}>
        <Content onPress={onPress} style={styles.content}>
          <View style={styles.head}>
            <Icon name={icon} size={18} color={accent} />
            <AppText role="heading" style={styles.title}>
              {title}
            </AppText>
          </View>
          {children}
        </Content>
      </ScrollView>
      <RefreshButton of={figures} style={styles.refresh} />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
  content: { flexGrow: 1, padding: space.m, gap: space.s },
  head: { minHeight: touch - space.m, flexDirection: 'row', alignItems: 'center', gap: space.s, paddingRight: touch },
  title: { flex: 1, fontWeight: '700' },
  refresh: { position: 'absolute', top: space.xs, right: space.xs },
});
