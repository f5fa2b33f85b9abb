import { StyleSheet } from 'react-native';
import { type MonthChoice, monthOf } from '@/components/calendar/monthChoice';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Icon } from '@/components/icon/Icon';
import { chooseMonth } from '@/components/period/MonthSheet';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { usePeriodData } from '@/core/view/usePeriodData';
import { GetHistoryConfirm } from '@/storage/plans/shiftPlans';
import { space, touch } from '@/Themes/tokens';
import { chooseEmployee } from '../chooseEmployee';
import type { Kind } from './kinds';
import { RenderHeader } from './RenderHeader';
import type { HistoryConfirmEmployee, HistoryConfirmTab } from './rows';
import { TopTabScroll } from './TopTabScroll';

interface Filter {
  kind: Kind;
  /** By default all employees. */
  employee?: HistoryConfirmEmployee;
  month: MonthChoice;
}

const load = ({ kind, employee, month: { month = 0, year = 0 } }: Filter) =>
  GetHistoryConfirm<HistoryConfirmTab, HistoryConfirmEmployee>({
    TypeConfirm: kind,
    ChildEmployee: employee?.employeeId ?? '',
    Month: month,
    Year: year,
  });

/** What was decided in a month about the plans of the employees. */
export function HistoryConfirm({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const { primary, white } = useColors();
  const history = usePeriodData({
    load,
    initialPeriod: { kind: 'SHIFT', month: monthOf(new Date()) } as Filter,
    onError: ToastError,
  });
  const { kind, employee, month } = history.period;
  const chooseMonthOf = () =>
    history.choose(async (filter, onPick) => {
      const chosen = await chooseMonth(filter.month, (picked) => onPick({ ...filter, month: picked }));
      return chosen && { ...filter, month: chosen };
    });
  const search = () =>
    history.choose(async (filter) => {
      const employees = history.data?.employees ?? [];
      const rows = employees.map((one) => ({
        id: one.employeeId,
        name: phrase`${one.typeName}: ${one.employeeName} (${one.isData})`,
      }));
      const chosen = await chooseEmployee(rows, filter.employee?.employeeId ?? '');
      return chosen && { ...filter, employee: employees.find(({ employeeId }) => employeeId === chosen.id) };
    });
  return (
    <Page>
      <HeaderCustom
        title={route.params?.titlePage || 'Lịch sử xác nhận LLV'}
        subTitle={employee?.employeeName}
        leftFunc={navigation.goBack}
        iconRight="search"
        rightFunc={!!history.data && search}
      />
      <Press onPress={chooseMonthOf} style={[styles.month, { backgroundColor: primary }]}>
        <AppText style={{ color: white, fontWeight: '700' }}>{phrase`${month.monthname}/${month.yearname}`}</AppText>
        <Icon name="chevron-down" size={12} color={white} />
      </Press>
      <RenderHeader selected={kind} onSelectItem={(next) => history.show({ kind: next, month })} />
      <PeriodBody of={history} busyText="Đang cập nhật dữ liệu">
        {({ tabs }) => <TopTabScroll tabs={tabs} kind={kind} onRefresh={() => history.show({ kind, month })} />}
      </PeriodBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  month: { minHeight: touch, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.s },
});
