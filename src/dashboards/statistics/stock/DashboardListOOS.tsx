import { StyleSheet, View } from 'react-native';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import { TitledCard } from '../../parts/TitledCard';
import type { StatisticProps } from '../types';

interface OOSGroupRow {
  GroupMain?: string | null;
  /** Names with commas between them. */
  OOSProducts?: Cell;
}

const countProducts = (names: Cell) =>
  String(names ?? '')
    .split(',')
    .filter((name) => name.trim()).length;

/** The products that are out of stock, by group; a press shows for how long. */
export function DashboardListOOS({ info, navigation }: StatisticProps) {
  const { placeholderText } = useColors();
  const open = () => navigation.navigate('view_oosdetails', { dataDetails: listIn(info.detailData) ?? [] });
  return (
    <TitledCard title={info.chartName} onPress={open}>
      <AppText style={[styles.link, { color: placeholderText }]}>{'Chi tiết -->'}</AppText>
      {listIn<OOSGroupRow>(info.chartData)?.map(({ GroupMain, OOSProducts }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: groups may share a name
        <View key={index} style={styles.group}>
          <AppText style={styles.name}>{phrase`${GroupMain}: ${countProducts(OOSProducts)}`}</AppText>
          <AppText style={{ color: placeholderText, fontSize: font.small }}>{OOSProducts}</AppText>
        </View>
      ))}
    </TitledCard>
  );
}

const styles = StyleSheet.create({
  link: { fontStyle: 'italic', textAlign: 'right', fontSize: font.small },
  group: { gap: space.xs },
  name: { fontWeight: '700' },
});
