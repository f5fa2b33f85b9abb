import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Tabs } from '@/components/tabs/Tabs';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import { dayjs } from '@/core/format/dates';
import { isOn, numbersIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import type { ScoreKPIGroup } from '@/storage/dashboard/kpiRequests';
import { space } from '@/Themes/tokens';
import { isScored, itemsOf, redated, takesNote, tick } from './checklist';
import { ItemRow } from './ItemRow';
import { ScoredLines } from './ScoredLines';
import { useScoring } from './useScoring';

/** A supervisor scores an employee's day at a store. */
export function ScoreKPI({ navigation }: ScreenProps) {
  const { menuNameVN, reportItem } = useAppState((state) => state.kpiinfo);
  const { byShop, isFuture } = numbersIn(reportItem, { byShop: 0, isFuture: 0 });
  const [index, setIndex] = useState(0);

  /** An open checklist goes with the day; one that is scored shows what was earned on its own. */
  const changeDay = (picked: string) => {
    const day = dayjs(picked).format('YYYYMMDD');
    const { employee, store, isSent, groups = [] } = scoring.now() ?? {};
    if (isSent || isScored(groups)) return scoring.show({ employee, store, day });
    scoring.change((known) => ({ day, groups: known.groups.map((group) => redated(group, day)) }));
  };
  const scoring = useScoring({
    navigation,
    first: { day: dayjs().format('YYYYMMDD') },
    byShop,
    place: { day: dayjs().format('YYYY-MM-DD'), month: { month: 0, year: 0 } },
    chooser: { isByStore: true, onlyPast: isOn(isFuture), onDay: changeDay },
  });
  return (
    <Page>
      <HeaderCustom
        title={menuNameVN}
        leftFunc={navigation.goBack}
        iconMiddle="poll-h"
        middleFunc={scoring.choose}
        iconRight="cloud-upload-alt"
        rightFunc={scoring.send}
        disabled={!scoring.canSend}
        busy={scoring.busy}
      />
      <PeriodBody of={scoring.checklist} busyText="Đang cập nhật dữ liệu">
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
            <EmptyState text={checklist.employee ? 'Không có dữ liệu' : 'Chưa chọn nhân viên'} />
          )
        }
      </PeriodBody>
    </Page>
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
      header={
        <FormGroup
          title="Ghi chú"
          placeholder="Nhập ghi chú"
          value={group.note ?? ''}
          editable={isOpen && takesNote(group)}
          handleChangeForm={note}
          onClearTextAndroid={note}
          containerStyle={styles.note}
        />
      }
      renderRow={(item, place) => (
        <ItemRow
          item={item}
          mark={{ icon: 'minus-circle', color: red }}
          isOpen={isOpen}
          onTick={() => onEnter((known) => tick(known, place))}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', paddingHorizontal: space.l, paddingVertical: space.s },
  note: { margin: space.s },
});
