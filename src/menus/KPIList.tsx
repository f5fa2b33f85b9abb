import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { EmptyState } from '@/components/view/EmptyState';
import { ConvertDateFromInt } from '@/core/format/dates';
import type { Navigation } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import type { ShopInfo, WorkInfo } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { MENU_KPI } from '@/editions/config';
import { keyValue } from '@/platform/keyValue';
import { updateSettingBy } from '@/storage/queries/settingApp';
import { font, radius, space, touch } from '@/Themes/tokens';
import { ReportRow } from './ReportRow';
import { ReportTile } from './ReportTile';
import { reportRule } from './reportRule';
import { useMenuPress } from './useMenuPress';
import { useReports } from './useReports';

interface Props {
  navigation: Navigation;
  store: Partial<ShopInfo>;
  visit: Partial<WorkInfo>;
}

/** The reports that the server wants from visits of a store. */
export function KPIList({ navigation, store, visit }: Props) {
  const { light, surface } = useColors();
  const reports = useReports(store, visit);
  const [isList, setList] = useState(false);
  const { press, browser } = useMenuPress(navigation, reportRule(store, visit));
  const Report = isList ? ReportRow : ReportTile;
  const change = () => {
    setList(!isList);
    void keepMode(!isList);
  };
  return (
    <View style={[styles.menu, { backgroundColor: light, borderColor: surface }]}>
      <Bar workDate={visit.workDate} isList={isList} onChange={change} />
      {reports?.length === 0 && <EmptyState text="Cửa hàng chưa có báo cáo" />}
      <View style={!isList && styles.grid}>
        {reports?.map((report, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a report with several tasks comes once for each
          <Report key={`${report.id} ${index}`} report={report} index={index} onPress={() => press(report)} />
        ))}
      </View>
      {browser}
    </View>
  );
}

interface BarProps {
  workDate: number | null | undefined;
  isList: boolean;
  onChange: () => void;
}

function Bar({ workDate, isList, onChange }: BarProps) {
  const { primary, white } = useColors();
  return (
    <View style={[styles.bar, { backgroundColor: primary }]}>
      <Press aria-label={isList ? 'Xem dạng lưới' : 'Xem dạng danh sách'} onPress={onChange} style={styles.mode}>
        <Icon type="ionicon" name={isList ? 'list-outline' : 'grid-outline'} size={24} color={white} />
      </Press>
      <AppText role="heading" style={[styles.title, { color: white }]}>
        {`Báo cáo ${ConvertDateFromInt(workDate, 'YYYYMMDD', 'dddd,DD/MM/YY')}`}
      </AppText>
    </View>
  );
}

/** Saves the choice, although the menu always opens as a grid. */
async function keepMode(isList: boolean) {
  await updateSettingBy(4, isList ? 1 : 0);
  if (await keyValue.get(MENU_KPI)) await keyValue.set(MENU_KPI, isList ? '0' : '1');
}

const styles = StyleSheet.create({
  menu: { marginHorizontal: space.l, borderRadius: radius.m, borderWidth: 1, overflow: 'hidden' },
  bar: { minHeight: 48, flexDirection: 'row', alignItems: 'center', paddingRight: space.l },
  mode: { width: touch + space.s, height: touch, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, paddingVertical: space.s, fontSize: font.title, fontWeight: '600' },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
