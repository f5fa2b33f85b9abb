import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space } from '@/Themes/tokens';
import { TaskMark } from './TaskMark';
import type { ReportProps } from './types';

export function ReportRow({ report, onPress }: ReportProps) {
  const { surface, greylight, placeholderText } = useColors();
  return (
    <Press onPress={onPress} style={[styles.row, { borderColor: surface }]}>
      <TaskMark report={report} size={28} warns />
      <View style={{ flex: 1 }}>
        <AppText style={styles.name}>{report.menuNameVN}</AppText>
        {!!report.menuName && <AppText style={[styles.line, { color: greylight }]}>{report.menuName}</AppText>}
      </View>
      <Icon name="chevron-right" size={12} color={placeholderText} />
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderBottomWidth: 1,
  },
  name: { fontWeight: '700' },
  line: { fontSize: font.small, fontStyle: 'italic' },
});
