/*
 * Shows the incentives of one month as a page on which another month can be chosen. The period is
 * a JSON text that serves as the argument of the request, as the source of the title and as the id
 * of the chosen month. A reply is split into named lists; those with rows become cards above the
 * list of employees. The months on offer come with the same reply, so there are none to choose
 * from until one has arrived.
 */
import { StyleSheet } from 'react-native';
import { pickOne } from '@/components/pick/PickSheet';
import { dayjs } from '@/core/format/dates';
import type { ScreenProps } from '@/core/navigation/navigation';
import { dataOf } from '@/core/request/dataOf';
import { AppText } from '@/core/view/AppText';
import { usePeriodData } from '@/core/view/usePeriodData';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { font, space } from '@/Themes/tokens';
import { PeriodPage } from '../../parts/PeriodPage';
import { RenderKPI1, RenderKPI2, RenderKPI3, RenderKPI4 } from './cards';
import { IncentiveByEmployee } from './IncentiveByEmployee';
import { RenderWorkingDay } from './RenderWorkingDay';
import { type IncentiveMonth, incentiveOf, monthTitle } from './tables';

/**
 * dayjs counts months from 0, hence the 1: in May 2027 this gives {"year":2027,"month":5}.
 */
const thisMonth = () => JSON.stringify({ year: dayjs().year(), month: dayjs().month() + 1 });

/** The pay and the bonuses of a month, as far as the server has calculated them. */
export function KPIIncentive({ navigation }: ScreenProps) {
  const bonus = usePeriodData<string, ReturnType<typeof incentiveOf>>({
    load: async (month) => {
      const tables = await dataOf<Record<string, unknown>>((onTables) =>
        DashboardAPI.GetDataIncentive(month, onTables),
      );
      // A result without tables is passed on as it is, which keeps it apart from a month whose
      // lists are all empty.
      return tables && incentiveOf(tables);
    },
    initialPeriod: thisMonth(),
  });
  const title = monthTitle(bonus.period);
  const chooseMonth = async () => {
    const months = bonus.data?.months ?? [];
    const chosen = await pickOne<IncentiveMonth>({
      title,
      rows: months,
      id: 'jsonCalendar',
      name: 'name',
      numbering: '. ',
      chosen: [bonus.period],
    });
    // If nothing is chosen, the empty result is handed on. A month without `jsonCalendar` becomes
    // the current month, as the period has to be a text that `monthTitle` can read.
    return chosen && (chosen.jsonCalendar || thisMonth());
  };
  return (
    <PeriodPage navigation={navigation} title={title} of={bonus} choose={chooseMonth}>
      {({ workingDays, KPI1, KPI2, KPI3, KPI4, KPI5 }) => (
        <IncentiveByEmployee dataKPI={KPI5}>
          {workingDays[0] && <RenderWorkingDay mData={workingDays[0]} />}
          <AppText role="heading" style={styles.heading}>{`Incentive ${title}`}</AppText>
          {KPI1[0] && <RenderKPI1 mData={KPI1[0]} />}
          {KPI2[0] && <RenderKPI2 mData={KPI2[0]} />}
          {KPI3.length > 0 && <RenderKPI3 mData={KPI3} />}
          {KPI4.length > 0 && <RenderKPI4 mData={KPI4} />}
        </IncentiveByEmployee>
      )}
    </PeriodPage>
  );
}

const styles = StyleSheet.create({
  heading: { fontSize: font.title, fontWeight: '700', marginHorizontal: space.l, marginTop: space.l },
});
