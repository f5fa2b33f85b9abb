import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { registerSheet, type SheetProps, showSheet } from '@/components/sheets/sheets';
import { ListRow } from '@/components/view/ListRow';
import { someIn } from '@/core/format/read';
import { AppText } from '@/core/view/AppText';
import type { KPIEmployeeRow, KPIItem, KPIStoreRow } from '@/storage/dashboard/kpiRequests';

function ScoresSheet({ payload }: SheetProps<KPIItem[]>) {
  const { height } = useWindowDimensions();
  return (
    <View style={{ height: height * 0.4 }}>
      <GroupedList
        rows={payload}
        levels={[
          { by: 'GroupId', title: ({ GroupName }) => GroupName ?? '' },
          { by: 'SubGroupId', title: ({ SubGroupName }) => SubGroupName ?? '' },
        ]}
        renderRow={({ KPIName, Point }) => (
          <ListRow>
            <AppText style={styles.name}>{KPIName}</AppText>
            <AppText style={styles.points}>{Point}</AppText>
          </ListRow>
        )}
      />
    </View>
  );
}
registerSheet('kpiScores', ScoresSheet);

/** What somebody has been scored for. */
export function showScores({ dataKpi }: KPIStoreRow | KPIEmployeeRow) {
  const items = someIn<KPIItem>(dataKpi);
  return items && showSheet('kpiScores', items);
}

const styles = StyleSheet.create({ name: { flex: 1 }, points: { fontWeight: '700' } });
