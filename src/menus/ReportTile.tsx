import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { ColorRand } from '@/Themes/colors';
import { font, space } from '@/Themes/tokens';
import { TaskMark } from './TaskMark';
import type { ReportProps } from './types';

export function ReportTile({ report, index, onPress }: ReportProps) {
  const { surface } = useColors();
  const color = ColorRand(index);
  return (
    <Press onPress={onPress} style={[styles.tile, { borderColor: surface }, index % 2 === 0 && styles.left]}>
      <View style={styles.mark}>
        <TaskMark report={report} size={22} />
      </View>
      <View style={[styles.disc, { backgroundColor: `${color}26` }]}>
        <Icon name={report.iconName ?? ''} type={report.iconType} size={30} color={color} />
      </View>
      <AppText numberOfLines={2} style={styles.name}>
        {report.name}
      </AppText>
    </Press>
  );
}

const styles = StyleSheet.create({
  tile: { width: '50%', minHeight: 138, alignItems: 'center', gap: space.s, padding: space.l, borderBottomWidth: 1 },
  left: { borderRightWidth: 1 },
  mark: { position: 'absolute', top: space.s, left: space.s },
  disc: { width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: font.small, lineHeight: 18, fontWeight: '600', textAlign: 'center' },
});
