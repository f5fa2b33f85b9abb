import { StyleSheet, View } from 'react-native';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import type { KPIEmployeeRow, KPIScoringLists, KPIStoreRow } from '@/storage/dashboard/kpiRequests';
import { namedColor } from '@/Themes/palettes';
import { font, radius, space, touch } from '@/Themes/tokens';
import { dataShopByEmp } from './people';
import { showScores } from './ScoresSheet';

export const isStore = (row: KPIStoreRow | KPIEmployeeRow): row is KPIStoreRow => row.typeName === 'STORE';

interface Props {
  row: KPIStoreRow | KPIEmployeeRow;
  /** The number in the list. With it, the row also shows the score. */
  number?: number | false;
  /** Adds the stores of an employee, if `number` is given, too. */
  lists?: KPIScoringLists;
  onPress: () => unknown;
}

/** A store or an employee; in a monthly scoring with the score that they have. */
export function ChooserRow({ row, number, lists, onPress }: Props) {
  const colors = useColors();
  const border = { borderColor: namedColor(row.colorHaveScore, colors) ?? colors.grayLight };
  const box = [styles.box, { backgroundColor: colors.light }, border];
  const main = (
    <Press onPress={onPress} style={[box, styles.main]}>
      {linesOf(row, !!number, lists).map((line, index) => (
        <AppText key={line} style={index ? [styles.line, { color: colors.greylight }] : styles.name}>
          {line}
        </AppText>
      ))}
    </Press>
  );
  if (!number) return <View style={styles.row}>{main}</View>;
  return (
    <View style={styles.row}>
      <View style={[box, styles.side]}>
        <AppText style={styles.line}>{number}</AppText>
      </View>
      {main}
      <Press aria-label={phrase`Điểm: ${row.numTotalKPI}`} onPress={() => showScores(row)} style={[box, styles.side]}>
        <AppText style={styles.name}>{row.numTotalKPI}</AppText>
      </Press>
    </View>
  );
}

function linesOf(row: Props['row'], isMonthly: boolean, lists?: KPIScoringLists): string[] {
  if (isStore(row)) return [phrase`CH: (${row.shopCode}) - ${row.shopName}`, phrase`Đc: ${row.address}`];
  const lines = [phrase`NV: ${row.employeeName}`, phrase`Code: ${row.employeeCode}`];
  if (!isMonthly) return lines;
  if (row.typePG) lines.push(row.typePG);
  const stores = lists ? dataShopByEmp(row, lists) : [];
  if (!stores.length) return lines;
  const names = stores.map(({ shopName, shopCode }) => phrase`${shopName}(${shopCode})`);
  return [...lines, `Cửa hàng phụ trách (${stores.length})`, names.join(', ')];
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.xs, paddingVertical: space.xs },
  box: { minHeight: touch, borderWidth: 1, borderRadius: radius.s, padding: space.s, justifyContent: 'center' },
  main: { flex: 1, gap: 2 },
  side: { minWidth: touch, alignItems: 'center' },
  name: { fontWeight: '700' },
  line: { fontSize: font.small },
});
