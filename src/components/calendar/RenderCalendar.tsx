import type { ConfigType } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/core/format/dates';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import type { Palette } from '@/Themes/palettes';
import { space, touch } from '@/Themes/tokens';
import { DateWheel } from './DateWheel';
import { dayText } from './days';

interface Props {
  appcolor: Palette;
  /** The day on which the wheel starts. */
  currentDate: ConfigType;
  /** Receives the day, "YYYY-MM-DD", when the user is done. */
  handleDisplay: (day: string) => void;
  /** Called with the day after each turn of the wheel, and when the user is done. */
  onSelect?: (day: string) => void;
}

export function RenderCalendar({ appcolor, currentDate, handleDisplay, onSelect }: Props) {
  const [day, setDay] = useState(() => dayText(dayjs(currentDate)));
  return (
    <View style={[styles.panel, { backgroundColor: appcolor.light }]}>
      <View style={styles.head}>
        <AppText style={[styles.title, { color: appcolor.dark }]}>Chọn ngày</AppText>
        <Press
          style={styles.done}
          onPress={() => {
            handleDisplay(day);
            onSelect?.(day);
          }}
        >
          <AppText style={{ color: appcolor.dark, fontWeight: '600' }}>XONG</AppText>
        </Press>
      </View>
      <DateWheel
        day={day}
        onChange={(next) => {
          setDay(next);
          onSelect?.(next);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: space.l, paddingBottom: space.l },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 20, fontWeight: '700' },
  done: { minWidth: touch, minHeight: touch, justifyContent: 'center', alignItems: 'flex-end' },
});
