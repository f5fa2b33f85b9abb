import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/core/format/dates';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, radius, shadow, space, touch } from '@/Themes/tokens';

interface Props {
  /** The day, as a server writes it. */
  date: string;
  /** "CN" is Sunday. */
  shortDate: string | null;
  /** The colour of a thick right edge. */
  edge?: string;
  onPress: () => void;
  /** Content that does not react to the press, such as a field. */
  footer?: ReactNode;
  children: ReactNode;
}

/** A day of a schedule, and beside it what is planned. */
export function DayCard({ date, shortDate, edge, onPress, footer, children }: Props) {
  const { light, surface, red, green } = useColors();
  return (
    <View style={styles.row}>
      <View style={styles.day}>
        <View style={[styles.dot, { backgroundColor: shortDate === 'CN' ? red : green }]} />
        <AppText style={styles.number}>{dayjs(date).format('DD')}</AppText>
        <AppText style={styles.name}>{shortDate}</AppText>
      </View>
      <View style={[styles.card, { backgroundColor: light, borderColor: surface }]}>
        <Press onPress={onPress} style={styles.content}>
          {children}
        </Press>
        {footer}
        {!!edge && <View style={[styles.edge, { backgroundColor: edge }]} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.m, paddingHorizontal: space.l, paddingVertical: space.xs },
  day: { width: 32, alignItems: 'center', paddingTop: space.m },
  dot: { width: 8, height: 8, borderRadius: radius.round },
  number: { fontSize: font.title, fontWeight: '700' },
  name: { fontSize: font.small },
  card: { flex: 1, borderWidth: 1, borderRadius: radius.m, boxShadow: shadow.card, overflow: 'hidden' },
  edge: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 6 },
  content: { minHeight: touch, justifyContent: 'center', gap: space.s, padding: space.m },
});
