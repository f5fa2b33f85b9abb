import { StyleSheet, View } from 'react-native';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font } from '@/Themes/tokens';
import type { Checklist } from './useScoring';

/** The day, the store and the employee of a checklist, and the server's text about the result. */
export function ScoredLines({ item, isByStore }: { item: Checklist; isByStore: boolean }) {
  const colors = useColors();
  const { employee, store, groups } = item;
  const { auditDate, resultItem } = groups[0] ?? {};
  return (
    <View style={styles.lines}>
      <AppText style={styles.line}>{auditDate ? `Ngày ${auditDate}` : 'Ngày chấm điểm:'}</AppText>
      {isByStore && (
        <AppText style={styles.line}>
          {store?.shopId ? phrase`Cửa hàng (${store.shopCode}) - ${store.shopName}` : 'Cửa hàng:'}
        </AppText>
      )}
      <AppText style={styles.line}>
        {employee ? phrase`Nhân viên (${employee.employeeCode}) - ${employee.employeeName}` : 'Nhân viên:'}
      </AppText>
      {isByStore && !!resultItem && (
        <AppText style={[styles.line, { color: readable(colors.success, colors.backgroundContent) }]}>
          {resultItem}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { flex: 1, gap: 2 },
  line: { fontSize: font.small, fontWeight: '700', fontStyle: 'italic' },
});
