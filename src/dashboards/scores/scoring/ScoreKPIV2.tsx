import { useState } from 'react';
import { monthOf } from '@/components/calendar/monthChoice';
import { isOn, numbersIn, recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import type { ConfigTableData } from '@/storage/dashboard/kpiRequests';
import { withSubGroups } from './checklist';
import { HeaderInfoKPI } from './HeaderInfoKPI';
import { NoChecklist, ScoringPage } from './ScoringPage';
import { useScoring } from './useScoring';
import { ViewListKPIV2 } from './ViewListKPIV2';

/** A supervisor scores an employee's month, at a store or altogether. */
export function ScoreKPIV2({ navigation }: ScreenProps) {
  const { reportItem } = useAppState((state) => state.kpiinfo);
  const { byShop, noteByGroup } = numbersIn(reportItem, { byShop: 0, noteByGroup: 0 });
  const isByStore = byShop !== 0;
  const scoring = useScoring({
    navigation,
    byShop,
    state: { day: '', month: monthOf(new Date()) },
    chooser: { isByStore, isMonthly: true },
    prepare: withSubGroups,
  });
  const [index, setIndex] = useState(0);
  return (
    <ScoringPage navigation={navigation} scoring={scoring}>
      {(checklist) => {
        const config = recordIn<ConfigTableData>(checklist.titles) ?? {};
        const group = checklist.groups[index] ?? checklist.groups[0];
        return (
          <>
            <HeaderInfoKPI
              item={checklist}
              isByStore={isByStore}
              configTableData={config}
              chosen={group ? checklist.groups.indexOf(group) : 0}
              handleSelectItemTab={setIndex}
            />
            {group ? (
              <ViewListKPIV2
                key={String(group.groupId)}
                group={group}
                isByStore={isByStore}
                hasNotes={isOn(noteByGroup)}
                configTableData={config}
                isOpen={scoring.isOpen}
                onEnter={(make) => scoring.enter(group, make)}
                onFold={(make) => scoring.changeGroup(group, make)}
              />
            ) : (
              <NoChecklist of={checklist} />
            )}
          </>
        );
      }}
    </ScoringPage>
  );
}
