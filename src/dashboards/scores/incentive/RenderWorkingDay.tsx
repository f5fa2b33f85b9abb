/*
 * Draws the days worked as a bar between two dots, with the numbers below it and the pay at the
 * bottom. One whole per cent from `filledPart` sets the width of the fill, the place of the mark
 * and the indent of the number, so the three move together. `min` labels the left end but does not
 * enter that calculation.
 */
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, radius, space } from '@/Themes/tokens';
import { TitledCard } from '../../parts/TitledCard';
import { filledPart, money, type WorkingDay } from './tables';

/** The number of days worked, and the pay for them so far. */
export function RenderWorkingDay({ mData }: { mData: WorkingDay }) {
  const colors = useColors();
  // `money` gives an empty text for 0, so the pay is formatted only if it is above 0 and is
  // otherwise shown as a plain 0.
  const { title, min, actual, max, amount } = mData;
  // 20 of 26 days are 76.9 per cent, cut to 76. More days than `max` stop at 100, and a `max` of 0
  // gives 0, so the fill stays within the bar.
  const part = filledPart(mData);
  // At either end the number would repeat the label already there, so mark and number are left
  // out. The values are compared as texts because 26 may also arrive as "26".
  const isBetween = String(actual) !== String(min) && String(actual) !== String(max);
  const grey = { backgroundColor: colors.grey };
  const full = { backgroundColor: colors.secondary };
  const end = [styles.end, { color: colors.greylight }];
  return (
    <>
      <AppText role="heading" style={styles.heading}>
        Lương ngày công tạm tính
      </AppText>
      <TitledCard icon="briefcase" title={title}>
        <View style={styles.line}>
          <View style={[styles.dot, grey]} />
          <View style={[styles.bar, grey]}>
            <View style={[styles.fill, full, { width: `${part}%` }]} />
            {isBetween && <View style={[styles.dot, styles.mark, full, { left: `${part}%` }]} />}
          </View>
          <View style={[styles.dot, grey]} />
        </View>
        <View style={styles.line}>
          <AppText style={end}>{min}</AppText>
          <View style={styles.between}>
            {/* Shrinks if the number would not fit beside it. */}
            <View style={{ width: `${part + 1}%`, flexShrink: 1 }} />
            {isBetween && (
              <AppText style={[styles.end, { color: readable(colors.secondary, colors.light) }]}>{actual}</AppText>
            )}
          </View>
          <AppText style={end}>{max}</AppText>
        </View>
        <View style={styles.sum}>
          <AppText style={styles.large}>{`${actual ?? ''}/${max ?? ''}`}</AppText>
          <AppText style={styles.large}>{Number(amount) > 0 ? money(amount) : 0}</AppText>
        </View>
      </TitledCard>
    </>
  );
}

/**
 * The mark is centred on the end of the fill: with a bar 4 high, a dot of 12 needs a top of -4 and
 * a left margin of -6.
 */
const dot = 12;
const styles = StyleSheet.create({
  heading: { fontSize: font.title, fontWeight: '700', marginHorizontal: space.l, marginTop: space.l },
  line: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: dot, height: dot, borderRadius: radius.round },
  bar: { flex: 1, height: 4 },
  fill: { height: 4 },
  mark: { position: 'absolute', top: (4 - dot) / 2, marginLeft: -dot / 2 },
  between: { flex: 1, flexDirection: 'row' },
  end: { fontSize: font.small, fontWeight: '700' },
  sum: { flexDirection: 'row', justifyContent: 'space-between' },
  large: { fontSize: font.large, fontWeight: '700' },
});
