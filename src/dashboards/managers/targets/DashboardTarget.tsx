import { ChipBar } from '@/components/chips/ChipBar';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { chooseMonth } from '@/components/period/MonthSheet';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { usePeriodData } from '@/core/view/usePeriodData';
import { startMonth } from '../../parts/startMonth';
import { DealerTargets } from './DealerTargets';
import { loadTargets, type Targets, type TargetsOf, type TargetTab } from './targets';

/** Another month begins with its targets by dealer. */
async function chooseOther(shown: TargetsOf): Promise<TargetsOf | undefined> {
  const month = await chooseMonth(shown.month);
  return month && { month };
}

/** Targets of a month and what came of them, by dealer or as the server's other tabs have them. */
export function DashboardTarget({ navigation }: ScreenProps) {
  const targets = usePeriodData<TargetsOf, Targets>({
    load: loadTargets,
    initialPeriod: { month: startMonth },
    onError: (text) => ToastError(text),
  });
  const { month, tab } = targets.period;
  return (
    <Page>
      <HeaderCustom
        title="Doanh số chi tiết"
        leftFunc={navigation.goBack}
        iconRight="calendar-alt"
        rightFunc={() => void targets.choose(chooseOther)}
      />
      <PeriodBody of={targets} busyText="Đang cập nhật dữ liệu">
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
      </PeriodBody>
    </Page>
  );
}

interface TabProps {
  dataGroup: readonly TargetTab[];
  currentTab?: TargetTab;
  LoadDataByTab: (tab: TargetTab) => void;
}

/** The tab of what the screen begins with. */
const firstTab = 1;

export const ListTab = ({ dataGroup, currentTab, LoadDataByTab }: TabProps) => (
  <ChipBar chips={dataGroup} chosen={[currentTab?.id ?? firstTab]} onPress={LoadDataByTab} />
);
