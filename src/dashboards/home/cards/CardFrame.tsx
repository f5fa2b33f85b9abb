import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { space, touch } from '@/Themes/tokens';
import { CardHead } from '../../parts/CardHead';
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
export function CardFrame({ title, icon, figures, onPress, style, children }: Props) {
  const { light } = useColors();
  const Content = onPress ? Press : View;
  return (
    <View style={[{ backgroundColor: light }, style]}>
      <ScrollView
        nestedScrollEnabled
        // Otherwise, an iPhone would take every pull for the card, and the home could not be pulled down.
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.whole}
      >
        <Content onPress={onPress} style={styles.content}>
          <View style={styles.head}>
            <CardHead icon={icon} title={title} />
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
  head: { minHeight: touch - space.m, justifyContent: 'center', paddingRight: touch },
  refresh: { position: 'absolute', top: space.xs, right: space.xs },
});
