import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { Carousel } from '@/components/carousel/Carousel';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { TYPE_DASHBOARD } from '@/storage/dashboard/DashboardAPI';
import { deviceWidth } from '@/Themes/sizes';
import { space } from '@/Themes/tokens';
import { type Cards, cardOf, useListedCodes } from './cards';
import type { SummaryProps } from './summary';

interface Props extends Omit<SummaryProps, 'isSyncing'> {
  cards: Cards;
  /** Adds dots below the pages: the dot of the visible page is longer, or the other dots are smaller and pale. */
  dots?: 'long' | 'pale';
  /** Shows the neighbouring pages at the edges, a little lower. */
  lifted?: boolean;
}

/** The cards that the menu lists, side by side in its order. */
export function PagedSummary({ navigation, viewHeight, cards, dots, lifted }: Props) {
  const { data: codes = [] } = useListedCodes(TYPE_DASHBOARD.Menu);
  const offset = useSharedValue(0);
  return (
    <View>
      <Carousel
        count={codes.length}
        share={lifted ? 0.88 : 1}
        onOffset={(index) => offset.set(index)}
        renderPage={(index) => {
          const code = codes[index] ?? '';
          const Shown = cardOf(cards, code);
          const card = Shown && <Shown navigation={navigation} typeDashboard={code} viewHeight={viewHeight} />;
          return (
            <Box index={index} offset={offset} lifted={lifted} minHeight={lifted ? 0 : viewHeight - underCards}>
              {card}
            </Box>
          );
        }}
      />
      {dots && (
        <View style={styles.dots}>
          {codes.map((code, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a code may come twice
            <Dot key={`${index} ${code}`} index={index} offset={offset} look={dots} />
          ))}
        </View>
      )}
    </View>
  );
}

interface PlaceProps {
  index: number;
  /** The index of the visible page, with a fraction while the pages move. */
  offset: SharedValue<number>;
}

const low = 20;
/** Room for the dots, so that they stay in the same place. */
const underCards = 32;

interface BoxProps extends PlaceProps {
  lifted?: boolean;
  minHeight: number;
  children: ReactNode;
}

function Box({ index, offset, lifted, minHeight, children }: BoxProps) {
  const lift = useAnimatedStyle(() => ({
    transform: [{ translateY: lifted ? low * Math.min(1, Math.abs(offset.get() - index)) : 0 }],
  }));
  return (
    <Animated.View style={[styles.page, lifted && styles.lifted, lift]}>
      <Card style={[styles.box, { minHeight }]}>{children}</Card>
    </Animated.View>
  );
}

const size = 8;

function Dot({ index, offset, look }: PlaceProps & { look: 'long' | 'pale' }) {
  const { accent } = useColors();
  const shape = useAnimatedStyle(() => {
    const near = 1 - Math.min(1, Math.abs(offset.get() - index));
    return look === 'long'
      ? { width: size + near * (deviceWidth * 0.1 - size) }
      : { opacity: 0.4 + near * 0.6, transform: [{ scale: 0.6 + near * 0.4 }] };
  });
  return <Animated.View style={[styles.dot, { backgroundColor: accent }, shape]} />;
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: space.xs },
  box: { flexGrow: 1, padding: 0, overflow: 'hidden' },
  lifted: { marginBottom: low },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: space.xs, padding: space.xs },
  dot: { width: size, height: size, borderRadius: size / 2 },
});
