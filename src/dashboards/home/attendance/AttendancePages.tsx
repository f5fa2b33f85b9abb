import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/carousel/Carousel';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { font, radius, space } from '@/Themes/tokens';
import type { RowsProps } from '../cards/card';
import { PercentView } from '../cards/PercentView';
import { type AttendantSummaryRow, type Plan, planOf } from './rows';

interface Props extends RowsProps<AttendantSummaryRow> {
  read: (row: AttendantSummaryRow) => Plan;
  /** Shows both figures in one box of one colour. */
  joined?: boolean;
}

/** Attendance against the plan, a page for each row; a tap opens its history. */
export const AttendancePages = ({ rows, navigation, read, joined }: Props) => (
  <Carousel
    count={rows.length}
    renderPage={(index) => {
      const { title, planned, done, actual, target } = read(rows[index] ?? {});
      return (
        <Press onPress={() => navigation.navigate('attendanthistory')} style={styles.page}>
          <AppText style={styles.title}>{title}</AppText>
          <View style={[styles.boxes, joined && styles.joined]}>
            <Box of={planned} color="success" joined={joined} />
            <Box of={done} color={joined ? 'success' : 'warning'} joined={joined} />
          </View>
          <PercentView actual={actual} target={target} width="100%" />
        </Press>
      );
    }}
  />
);

interface BoxProps {
  of: Plan['planned'];
  color: 'success' | 'warning';
  joined?: boolean;
}

function Box({ of: [figure, caption], color, joined }: BoxProps) {
  const { fill, ink } = filled(useColors()[color]);
  return (
    <View style={[styles.box, { backgroundColor: fill }, joined && { borderRadius: 0 }]}>
      <AppText style={[styles.figure, { color: ink }]}>{figure}</AppText>
      <AppText style={[styles.caption, { color: ink }]}>{caption}</AppText>
    </View>
  );
}

export const AttendantSummary = (props: RowsProps<AttendantSummaryRow>) => <AttendancePages {...props} read={planOf} />;

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: space.m },
  title: { fontWeight: '700', textAlign: 'center' },
  boxes: { flexDirection: 'row', gap: space.m },
  joined: { gap: 1, borderRadius: radius.m, overflow: 'hidden' },
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: space.s, borderRadius: radius.m },
  figure: { fontSize: 32, fontWeight: '800' },
  caption: { fontSize: font.small, fontWeight: '600', textAlign: 'center' },
});
