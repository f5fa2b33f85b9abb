import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { iconLabel } from '@/components/icon/labels';
import { ManageMessenger, type Navigation } from '@/core/navigation/navigation';
import { dataOf } from '@/core/request/dataOf';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { FittedText } from '@/core/view/FittedText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { useLoaded } from '@/core/view/useLoaded';
import { details } from '@/dashboards/home/cards/card';
import type { Cell } from '@/dashboards/parts/FigureTable';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { font, space, touch } from '@/Themes/tokens';
import { HeaderBand, openDrawer } from '../parts/Header';
import { Unread } from '../parts/Unread';

interface ZephSummaryTopRow {
  dashboardName?: string;
  v1?: Cell;
  v2?: Cell;
  l1?: Cell;
  l2?: Cell;
  cname?: Cell;
}

/** Greets the employee and shows two figures. A press on them opens the details. */
export function ZephHeader({ navigation }: { navigation: Navigation }) {
  const { light, accent, dark } = useColors();
  const { fisrtName, employeeCode } = useAppState((state) => state.userinfo);
  return (
    <View style={{ backgroundColor: light }}>
      <HeaderBand ground={light}>
        <View style={styles.names}>
          <AppText role="heading" numberOfLines={1} style={[styles.name, { color: accent }]}>
            {`Xin chào, ${fisrtName ?? ''}`}
          </AppText>
          <AppText style={styles.code}>{`Mã ${employeeCode ?? ''}`}</AppText>
        </View>
        <Press aria-label={iconLabel('bell')} onPress={() => ManageMessenger({ navigation })} style={styles.button}>
          <View>
            <Icon type="ionicon" name="notifications" size={26} color={dark} />
            <Unread color="red" most={99} />
          </View>
        </Press>
        <Press aria-label={iconLabel('menu')} onPress={() => openDrawer(navigation)} style={styles.button}>
          <Icon type="ionicon" name="menu" size={30} color={accent} />
        </Press>
      </HeaderBand>
      <Summary navigation={navigation} />
    </View>
  );
}

function Summary({ navigation }: { navigation: Navigation }) {
  const { light, red, success } = useColors();
  const { data, reload } = useLoaded(() => dataOf<ZephSummaryTopRow[]>(DashboardAPI.ZephSummaryTop));
  const { dashboardName, v1, v2, l1, l2, cname } = data?.[0] ?? {};
  const open = () => {
    if (dashboardName === 'Sellout') navigation.navigate(details);
    if (dashboardName === 'SellIn') {
      navigation.navigate('dashboardhomesellin', { detailDashboard: {}, titlePage: 'Chi tiết' });
    }
  };
  return (
    <>
      <View style={styles.summary}>
        <Press onPress={open} style={[styles.figures, styles.first]}>
          <FittedText style={[styles.figure, styles.end, { color: readable(red, light) }]}>{v1 ?? 0}</FittedText>
          {!!l2 && <AppText style={styles.label}>{l1}</AppText>}
        </Press>
        <Press aria-label="Tải lại" onPress={reload} style={styles.button}>
          <Icon type="ionicon" name="trending-up" size={26} color={readable(success, light)} />
        </Press>
        <Press onPress={open} style={styles.figures}>
          <FittedText style={[styles.figure, { color: readable(success, light) }]}>{v2 ?? 0}</FittedText>
          {!!l2 && <AppText style={styles.label}>{l2}</AppText>}
        </Press>
      </View>
      {!!cname && <AppText style={styles.caption}>{cname}</AppText>}
    </>
  );
}

const styles = StyleSheet.create({
  names: { flex: 1 },
  name: { fontSize: font.title, fontWeight: '700' },
  code: { fontSize: font.small, fontStyle: 'italic' },
  button: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
  summary: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: space.s, paddingHorizontal: space.l },
  figures: { flex: 1, minHeight: touch, justifyContent: 'center' },
  first: { alignItems: 'flex-end' },
  figure: { fontSize: 24, fontWeight: '700' },
  end: { textAlign: 'right' },
  label: { fontSize: font.small },
  caption: { fontSize: font.small, textAlign: 'center', paddingBottom: space.xs },
});
