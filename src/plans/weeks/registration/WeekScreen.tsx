import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { calendarTexts } from '@/components/calendar/texts';
import { FaultPlace, useFault } from '@/components/form/fault';
import { GroupedList } from '@/components/list/GroupedList';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Button } from '@/components/view/Button';
import { Page } from '@/components/view/Page';
import type { Place } from '@/core/checks/checks';
import { dayjs } from '@/core/format/dates';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { settingsIn } from './checks';
import { chooseShift, chooseStore, chooseWeek } from './choices';
import { HeaderPlan } from './HeaderPlan';
import type { WeekKind } from './kinds';
import { showEvidence, showPlanPhotos } from './PhotoSheets';
import { type OpenSection, PlanRowView } from './PlanRowView';
import type { ShownRow } from './rows';
import { useWeek } from './useWeek';
import { WeekBar } from './WeekBar';

type Props = ScreenProps<{ menuitem?: MenuItem; titlePage?: string } | undefined> & { kind: WeekKind };

const dayOf = ({ workDate }: ShownRow) => {
  const day = dayjs(workDate);
  const name = day.isSame(dayjs(), 'day') ? calendarTexts.today : calendarTexts.dayNames[day.day()];
  return day.isValid() ? `${name}, ${day.format('DD/MM/YYYY')}` : workDate;
};

/** A week of shifts: registered before it begins, changed on request from then on. */
export function WeekScreen({ navigation, route, kind }: Props) {
  const { menuitem, titlePage } = route.params ?? {};
  const settings = settingsIn(useAppState((state) => state.kpiinfo.reportItem));
  const [fault, showFault] = useFault();
  const [opened, setOpened] = useState<Record<string, OpenSection>>({});
  const open = (key: string, section: OpenSection) => setOpened((known) => ({ ...known, [key]: section }));
  const showPlace = (place: Place) => {
    const row = place.row as ShownRow;
    // The reason for a change is in a section that may be closed.
    if (place.field === 'notes' && row.mayAsk) open(row.key, 'shift');
    showFault(place);
  };
  const week = useWeek({ kind, settings, navigation, showPlace });
  const { data, rows, isBusy } = week;
  /** The last note for photos, with which the next row starts. */
  const photoNote = useRef('');

  const noteNow = () => ({
    text: photoNote.current,
    onChange: (text: string) => {
      photoNote.current = text;
    },
  });
  const showPhotos = (row: ShownRow) => {
    const question = kind.photoQuestion ?? 'Bạn có chắc chắn muốn gửi đề xuất thay đổi?';
    if (kind.choosesStores) void showPlanPhotos({ row, question, keep: (photos) => week.edit(row, { photos }) });
    else void showEvidence({ row, question, note: kind.notesPhotos && noteNow() });
  };
  const put = async (row: ShownRow, choice: Promise<Partial<ShownRow> | undefined>) => {
    const entry = await choice;
    if (entry) week.edit(row, entry);
  };
  const shown = week.period ?? data?.week;
  return (
    <Page>
      <HeaderPlan
        navigation={navigation}
        title={(kind.isTitledByMenu ? menuitem?.menuNameVN : titlePage) || kind.title}
        of={week}
      />
      <View pointerEvents={isBusy ? 'none' : 'auto'} style={{ flex: 1 }}>
        {shown && (
          <WeekBar
            label={shown.label}
            color={kind.bar}
            onPress={() => week.choose(() => chooseWeek(data?.weeks ?? [], shown))}
          />
        )}
        {/* Changes that were sent are shown at once, while the week loads again. */}
        <PeriodBody of={{ ...week, isLoading: week.isLoading && !isBusy }} busyText="Đang cập nhật dữ liệu">
          {() => (
            <FaultPlace value={fault}>
              <GroupedList
                rows={rows}
                id="key"
                levels={[{ by: 'workDate', title: dayOf }]}
                extraData={[opened, isBusy]}
                empty="Không Có Dữ Liệu"
                onRefresh={week.reload}
                refreshTitle="Đang tải dữ liệu..."
                footer={
                  week.action === 'copy' ? (
                    <Button
                      icon="copy"
                      title="Sao chép tuần gần nhất"
                      onPress={week.onCopySavePlan}
                      style={styles.copy}
                    />
                  ) : undefined
                }
                renderRow={(row) => (
                  <PlanRowView
                    key={row.key}
                    row={row}
                    kind={kind}
                    week={week}
                    open={opened[row.key]}
                    onOpen={(section) => open(row.key, section)}
                    onShift={() => put(row, chooseShift(rows, row, kind))}
                    onStore={kind.choosesStores && (() => put(row, chooseStore(rows)))}
                    onPhotos={() => showPhotos(row)}
                  />
                )}
              />
            </FaultPlace>
          )}
        </PeriodBody>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ copy: { alignSelf: 'center' } });
