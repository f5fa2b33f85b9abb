import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { Tabs } from '@/components/tabs/Tabs';
import { dayjs } from '@/core/format/dates';
import { isOn, numbersIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import type { ScoreKPIGroup } from '@/storage/dashboard/kpiRequests';
import { space } from '@/Themes/tokens';
import { isScored, itemsOf, redated, tick } from './checklist';
import { ItemRow } from './ItemRow';
import { ScoredLines } from './ScoredLines';
import { ScoreNote } from './ScoreNote';
import { NoChecklist, ScoringPage } from './ScoringPage';
import { useScoring } from './useScoring';

/** A supervisor scores an employee's day at a store. */
export function ScoreKPI({ navigation }: ScreenProps) {
  const { reportItem } = useAppState((state) => state.kpiinfo);
  const { byShop, isFuture } = numbersIn(reportItem, { byShop: 0, isFuture: 0 });
  const [index, setIndex] = useState(0);

  /**
   * Changes the day of an open checklist. If it has already been scored, the checklist of the new day is loaded
   * instead.
   */
  const changeDay = (picked: string) => {
    const day = dayjs(picked).format('YYYYMMDD');
    const { employee, store, isSent, groups = [] } = scoring.checklist.now() ?? {};
    if (isSent || isScored(groups)) return scoring.show({ employee, store, day });
    scoring.change((known) => ({ day, groups: known.groups.map((group) => redated(group, day)) }));
  };
  const scoring = useScoring({
    navigation,
    first: { day: dayjs().format('YYYYMMDD') },
    byShop,
    state: { day: dayjs().format('YYYY-MM-DD'), month: { month: 0, year: 0 } },
    chooser: { isByStore: true, onlyPast: isOn(isFuture), onDay: changeDay },
  });
  return (
    <ScoringPage navigation={navigation} scoring={scoring}>
      {(checklist) =>
        checklist.groups.length ? (
          <>
            <View style={styles.head}>
              <ScoredLines item={checklist} isByStore />
            </View>
            <Tabs
              tabs={checklist.groups.map((group) => ({
                key: String(group.groupId),
                title: group.groupName ?? '',
                group,
              }))}
              index={index}
              onIndex={setIndex}
              renderPage={({ group }) => (
                <GroupPage group={group} isOpen={scoring.isOpen} onEnter={(make) => scoring.enter(group, make)} />
              )}
            />
          </>
        ) : (
          <NoChecklist of={checklist} />
        )
      }
    </ScoringPage>
  );
}

interface GroupPageProps {
  group: ScoreKPIGroup;
  isOpen: boolean;
  onEnter: (make: (group: ScoreKPIGroup) => ScoreKPIGroup) => void;
}

function GroupPage({ group, isOpen, onEnter }: GroupPageProps) {
  const { red } = useColors();
  const note = (text: string) => onEnter((known) => ({ ...known, note: text }));
  return (
    <GroupedList
      rows={itemsOf(group)}
      extraData={isOpen}
      header={<ScoreNote of={group} isOpen={isOpen} onChange={note} />}
      renderRow={(item, index) => (
        <ItemRow
          item={item}
          mark={{ icon: 'minus-circle', color: red }}
          isOpen={isOpen}
          onTick={() => onEnter((known) => tick(known, index))}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', paddingHorizontal: space.l, paddingVertical: space.s },
});
