import { useWindowDimensions, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { someIn } from '@/core/format/read';
import type { KPIEmployeeRow, KPIItem, KPIStoreRow } from '@/storage/dashboard/kpiRequests';
import { FigureLine } from '../../parts/lines';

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
        renderRow={({ KPIName, Point }) => <FigureLine text={KPIName} figure={Point} />}
      />
    </View>
  );
}

const show = registerSheet('kpiScores', ScoresSheet);

/** Shows the items for which a store or an employee has a score, if there are any. */
export function showScores({ dataKpi }: KPIStoreRow | KPIEmployeeRow) {
  const items = someIn<KPIItem>(dataKpi);
  return items && show(items);
}
