import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { snapPage, snapSideways } from '@/components/carousel/snap';
import { dayjs } from '@/core/format/dates';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, radius, space, touch } from '@/Themes/tokens';
import { Arrow } from './Arrow';
import { dayText, mondayOf, todayText } from './days';
import type { Marks } from './marks';
import { calendarTexts, weekdays } from './texts';

interface Props {
  /** The chosen day, "YYYY-MM-DD". */
  day?: string;
  onDay: (day: string) => void;
  /** Days with a `dotColor` get a dot. */
  marks?: Marks;
  minDate?: string;
}

const weeksAhead = 260;

/** Shows one week at a time, in the edition's colour. The user changes the week with the arrows or a swipe. */
export function WeekStrip({ day, onDay, marks = {}, minDate = '2019-01-01' }: Props) {
  const { primary, white } = useColors();
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const [first] = useState(() => mondayOf(dayjs(minDate)));
  const [start] = useState(() => Math.max(0, mondayOf(dayjs(day)).diff(first, 'week')));
  const [week, setWeek] = useState(start);
  const list = useRef<FlatList<number>>(null);

  const [weeks] = useState(() => Array.from({ length: start + weeksAhead }, (_, index) => index));
  const daysOf = (index: number) => weekdays.map((_, column) => dayText(first.add(7 * index + column, 'day')));
  // The title names the month of the chosen day if that is in this week, otherwise of today, otherwise of Thursday.
  const inView = daysOf(week);
  const month = dayjs([day, todayText()].find((one) => one && inView.includes(one)) ?? inView[3]);
  const turnTo = (index: number) =>
    list.current?.scrollToIndex({ index: Math.max(0, Math.min(weeks.length - 1, index)), animated: true });
  /** Turns to the week of a newly chosen day, because the screen below the strip shows that day. */
  const follow = useEffectEvent((day?: string) => {
    if (day && !inView.includes(day)) turnTo(mondayOf(dayjs(day)).diff(first, 'week'));
  });
  useEffect(() => follow(day), [day]);
  return (
    <View style={{ backgroundColor: primary }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={styles.head}>
        <Arrow to="left" label="Tuần trước" color={white} onPress={() => turnTo(week - 1)} />
        <AppText style={[styles.month, { color: white }]} aria-live="polite">
          {`${calendarTexts.monthNames[month.month()]} - ${month.year()}`}
        </AppText>
        <Arrow to="right" label="Tuần sau" color={white} onPress={() => turnTo(week + 1)} />
      </View>
      <FlatList
        // A new width changes the position of every week, so the list is created again.
        key={width}
        ref={list}
        data={weeks}
        horizontal
        snapToInterval={width}
        disableIntervalMomentum
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={32}
        style={snapSideways}
        initialScrollIndex={week}
        initialNumToRender={1}
        windowSize={3}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        keyExtractor={String}
        extraData={[day, marks]}
        onScroll={({ nativeEvent }) => setWeek(Math.round(nativeEvent.contentOffset.x / width))}
        renderItem={({ item }) => (
          <View style={[styles.week, { width }, snapPage]}>
            {daysOf(item).map((date, column) => (
              <Day
                key={date}
                date={date}
                name={weekdays[column] ?? ''}
                chosen={date === day}
                disabled={date < minDate}
                dotColor={marks[date]?.dotColor}
                onPress={() => onDay(date)}
              />
            ))}
          </View>
        )}
      />
    </View>
  );
}

interface DayProps {
  date: string;
  name: string;
  chosen: boolean;
  disabled: boolean;
  dotColor?: string;
  onPress: () => void;
}

function Day({ date, name, chosen, disabled, dotColor, onPress }: DayProps) {
  const { primary, white } = useColors();
  const isToday = date === todayText();
  return (
    <Press
      aria-label={isToday ? calendarTexts.today : `${name}, ${Number(date.slice(8))}`}
      aria-selected={chosen}
      disabled={disabled}
      onPress={onPress}
      style={[styles.day, disabled && { opacity: 0.4 }]}
    >
      <AppText style={[styles.name, { color: white }]}>{name}</AppText>
      <View
        style={[styles.number, isToday && { borderWidth: 1, borderColor: white }, chosen && { backgroundColor: white }]}
      >
        <AppText style={{ color: chosen ? primary : white, fontWeight: chosen || isToday ? '700' : '400' }}>
          {Number(date.slice(8))}
        </AppText>
      </View>
      <View style={[styles.dot, { backgroundColor: dotColor }]} />
    </Press>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: space.xs },
  month: { fontWeight: '700' },
  week: { flexDirection: 'row' },
  day: { flex: 1, minHeight: touch, alignItems: 'center', gap: space.xs, paddingBottom: space.s },
  name: { fontSize: font.tiny },
  number: { width: 34, height: 34, borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
