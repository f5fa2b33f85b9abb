import { ChipBar } from '@/components/chips/ChipBar';
import { chooseMonth } from '@/components/period/MonthSheet';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { usePeriodData } from '@/core/view/usePeriodData';
import { PeriodPage } from '../../parts/PeriodPage';
import { startMonth } from '../../parts/startMonth';
import { DealerTargets } from './DealerTargets';
import { loadTargets, type Targets, type TargetsOf, type TargetTab } from './targets';

/** A new month opens with its targets by dealer. */
async function chooseOther(shown: TargetsOf): Promise<TargetsOf | undefined> {
  const month = await chooseMonth(shown.month);
  return month && { month };
}

/** The targets of a month and what was reached: by dealer, or as in the other tabs that the server defines. */
export function DashboardTarget({ navigation }: ScreenProps) {
  const targets = usePeriodData<TargetsOf, Targets>({
    load: loadTargets,
    initialPeriod: { month: startMonth },
    onError: (text) => ToastError(text),
  });
  const { month, tab } = targets.period;
  return (
    <PeriodPage navigation={navigation} title="Doanh số chi tiết" of={targets} choose={chooseOther}>
      {(shown) => (
        <>
          <ListTab
            dataGroup={shown.tabs}
            currentTab={tab}
            LoadDataByTab={(next) => void targets.show({ month, tab: next })}
          />
          <DealerTargets targets={shown} reload={() => void targets.reload()} />
        </>
      )}
    </PeriodPage>
  );
}

interface TabProps {
  dataGroup: readonly TargetTab[];
  currentTab?: TargetTab;
  LoadDataByTab: (tab: TargetTab) => void;
}

/** The id of the tab with which the screen opens. */
const firstTab = 1;

export const ListTab = ({ dataGroup, currentTab, LoadDataByTab }: TabProps) => (
  <ChipBar chips={dataGroup} chosen={[currentTab?.id ?? firstTab]} onPress={LoadDataByTab} />
);
