import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icon/Icon';
import { PeriodBody } from '@/components/period/PeriodBody';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { told } from '@/core/request/told';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { useLoaded } from '@/core/view/useLoaded';
import { GetEmployeeDetails, type ManagedEmployee } from '@/storage/employee/Employee';
import { ColorRand } from '@/Themes/colors';
import { font, space, touch } from '@/Themes/tokens';
import { Portrait } from '../Portrait';
import { EmployeeSOTrend } from './EmployeeSOTrend';
import { MonthFigures } from './MonthFigures';
import { PlanUI } from './PlanUI';

interface Params {
  employee: ManagedEmployee;
  /** The employee's position in the list, from 1. */
  index?: number;
}

/** An employee's sales and next shifts. */
export function ProfileDetail({ navigation, route }: ScreenProps<Params>) {
  const { employee, index = 1 } = route.params;
  const details = useLoaded(() => GetEmployeeDetails(employee).catch(told));
  return (
    <Page>
      <Head employee={employee} color={ColorRand(index - 1)} onClose={navigation.goBack} />
      <PeriodBody of={details} busyText="Cập nhật dữ liệu">
        {([, , , sales = {}, shifts = {}]) => (
          <ScrollView contentContainerStyle={styles.body}>
            {!sales.detail && !shifts.detail && <EmptyState text="Chưa có số bán và lịch làm việc" />}
            {!!sales.detail && <MonthFigures sales={sales} />}
            {!!sales.detail && <EmployeeSOTrend data={sales} />}
            {!!shifts.detail && <PlanUI {...shifts} />}
          </ScrollView>
        )}
      </PeriodBody>
    </Page>
  );
}

interface HeadProps {
  employee: ManagedEmployee;
  color: string;
  onClose: () => void;
}

function Head({ employee, color, onClose }: HeadProps) {
  const { primary } = useColors();
  const { top } = useSafeAreaInsets();
  const { fill, ink } = filled(primary);
  return (
    <View style={[styles.head, { paddingTop: top }]}>
      <View style={[styles.band, { height: top + band, backgroundColor: fill }]} />
      <Press aria-label="Đóng" onPress={onClose} style={[styles.close, { top }]}>
        <Icon name="times" size={21} color={ink} />
      </Press>
      <Portrait employee={employee} size={110} color={color} />
      <AppText role="heading" style={styles.name}>
        {employee.fullName}
      </AppText>
    </View>
  );
}

const band = 75;
const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: space.s, paddingBottom: space.m },
  band: { position: 'absolute', top: 0, left: 0, right: 0 },
  close: {
    position: 'absolute',
    left: 0,
    width: touch + space.m,
    height: touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { fontSize: font.large, fontWeight: '700', textAlign: 'center', paddingHorizontal: space.l },
  body: { gap: space.l, paddingHorizontal: space.l, paddingBottom: space.xxl },
});
