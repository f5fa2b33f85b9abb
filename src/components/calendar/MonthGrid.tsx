import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';
import { BORDER_WIDTH } from './office';
import { weekdays } from './texts';

interface Props<Day> {
  /** Seven days per row, from Monday on. Undefined leaves a cell empty. */
  days: readonly (Day | undefined)[];
  renderDay: (day: Day) => ReactNode;
  colorOf?: (day: Day) => string | undefined;
  onDay?: (day: Day) => void;
  onLongPress?: (day: Day) => void;
}

/** A month of cells whose content comes from the screen: a shift, a badge, a note. */
export function MonthGrid<Day>({ days, renderDay, colorOf, onDay, onLongPress }: Props<Day>) {
  const colors = useColors();
  const weeks = Array.from({ length: Math.ceil(days.length / 7) }, (_, week) => days.slice(7 * week, 7 * week + 7));
  const cell = [styles.cell, { borderColor: colors.grayLight }];
  return (
    <View>
      <View style={styles.week}>
        {weekdays.map((name) => (
          <AppText key={name} style={[styles.name, { color: name === 'CN' ? colors.red : colors.greylight }]}>
            {name}
          </AppText>
        ))}
      </View>
      {weeks.map((week, row) => (
        // biome-ignore-start lint/suspicious/noArrayIndexKey: a week is identified by its index
        <View key={row} style={styles.week}>
          {weekdays.map((name, column) => {
            const day = week[column];
            if (day === undefined) return <View key={name} style={cell} />;
            return (
              <Press
                key={name}
                onPress={() => onDay?.(day)}
                onLongPress={onLongPress && (() => onLongPress(day))}
                style={[cell, { backgroundColor: colorOf?.(day) ?? colors.light }]}
              >
                {renderDay(day)}
              </Press>
            );
          })}
        </View>
        // biome-ignore-end lint/suspicious/noArrayIndexKey: a week is identified by its index
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  name: { flex: 1, textAlign: 'center', fontSize: font.small, fontWeight: '600', paddingVertical: space.s },
  cell: {
    flex: 1,
    minHeight: touch + space.l,
    borderTopWidth: BORDER_WIDTH,
    borderLeftWidth: BORDER_WIDTH,
    alignItems: 'center',
    padding: 2,
  },
});
