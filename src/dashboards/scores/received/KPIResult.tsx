/*
 * Shows scores for a range of days that can be chosen. The range goes out as two numbers, and the
 * reply is a list of groups, each of which holds its scores packed in `detail`. A group becomes a
 * tab; its scores are unpacked when its page is drawn and then arranged by day and manager. A
 * failed load is reported by a toast, an empty reply by a toast and a text on the page.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import type { Period } from '@/components/period/PeriodSheet';
import { Tabs } from '@/components/tabs/Tabs';
import { EmptyState } from '@/components/view/EmptyState';
import { ListRow } from '@/components/view/ListRow';
import { dayjs } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { dataOrError } from '@/core/request/dataOf';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { usePeriodData } from '@/core/view/usePeriodData';
import { DataKPIResult, type KPIResultGroup } from '@/storage/dashboard/kpiRequests';
import { font, space } from '@/Themes/tokens';
import { PeriodPage } from '../../parts/PeriodPage';
import { chooseRange } from './RangeSheet';

/**
 * The names must match the members in `detail` exactly: the type is not checked when the list is
 * unpacked.
 */
interface Score {
  KPIName: string | null;
  mPoint: number | string | null;
  /** The scored day, as text. */
  AuditDate: string | null;
  /** The manager. */
  ParentCode: string | null;
  ParentName: string | null;
  Note: string | null;
}

/** 0 if no range is chosen: the server then decides. */
const asNumber = (day: string | undefined) => (day ? Number(dayjs(day).format('YYYYMMDD')) : 0);

/**
 * A range from 1 to 31 May 2027 is requested as 20270501 and 20270531; without a range both
 * numbers are 0. It is defined outside the component, so `load` is the same function on each
 * render.
 */
const scoresOf = (range: Period | undefined) =>
  dataOrError<KPIResultGroup[]>((onGroups) =>
    DataKPIResult(asNumber(range?.fromDate), asNumber(range?.toDate), onGroups),
  );

/** The scores that managers have given to the signed-in user. */
export function KPIResult({ navigation }: ScreenProps) {
  // `kpiinfo` must be an object here, since taking a member out of null or undefined throws.
  const { menuNameVN } = useAppState((state) => state.kpiinfo);
  const colors = useColors();
  // The open tab is known by its position in the groups, as a group may lack a name.
  const [index, setIndex] = useState(0);
  const result = usePeriodData<Period | undefined, KPIResultGroup[]>({
    load: scoresOf,
    initialPeriod: undefined,
    onError: ToastError,
  });
  const { data } = result;
  // As an effect on `data`, the toast appears once for an empty reply and not again on each
  // render. While there is no data yet, the length is undefined rather than 0, so nothing is
  // announced.
  useEffect(() => {
    if (data?.length === 0) ToastSuccess('Không có dữ liệu chấm điểm');
  }, [data]);
  // The total above the tabs is read from the first group and does not change with the open tab.
  return (
    <PeriodPage
      navigation={navigation}
      title={menuNameVN}
      of={result}
      choose={chooseRange}
      icon="search"
      busyText="Đang tải..."
    >
      {(groups) =>
        groups.length ? (
          <>
            <AppText style={[styles.total, { color: readable(colors.success, colors.backgroundContent) }]}>
              {groups[0]?.totalKPI}
            </AppText>
            <Tabs
              tabs={groups.map((group, index) => ({ key: String(index), title: group.groupName ?? '', group }))}
              index={index}
              onIndex={setIndex}
              renderPage={({ group }) => <Scores scores={listIn<Score>(group.detail) ?? []} />}
            />
          </>
        ) : (
          <EmptyState text="Không có dữ liệu" />
        )
      }
    </PeriodPage>
  );
}

/**
 * The order of the levels is the nesting: days outside, managers within a day. Managers are
 * grouped by name; the code appears only in the heading.
 */
const Scores = ({ scores }: { scores: Score[] }) => (
  <GroupedList
    rows={scores}
    levels={[
      { by: 'AuditDate', title: ({ AuditDate }) => phrase`Ngày ${AuditDate}` },
      {
        by: 'ParentName',
        title: ({ ParentCode, ParentName }) => phrase`Quản lí: (${ParentCode}) - ${ParentName}`,
      },
    ]}
    renderRow={(score) => <ScoreRow score={score} />}
  />
);

/**
 * The note is left out when it is null or empty. `!!` makes an empty one false, because React
 * Native does not accept a bare text directly inside a view.
 */
function ScoreRow({ score: { KPIName, mPoint, Note } }: { score: Score }) {
  const colors = useColors();
  return (
    <ListRow>
      <AppText style={[styles.points, { color: readable(colors.red, colors.light) }]}>{mPoint}</AppText>
      <View style={styles.texts}>
        {!!Note && <AppText style={[styles.note, { color: colors.greylight }]}>{`Ghi chú: ${Note}`}</AppText>}
        <AppText>{KPIName}</AppText>
      </View>
    </ListRow>
  );
}

/**
 * The minimum width of the points lets the texts beside them start at the same place for short and
 * longer numbers.
 */
const styles = StyleSheet.create({
  total: { fontSize: font.large, fontWeight: '800', textAlign: 'center', padding: space.m },
  points: { minWidth: 40, fontWeight: '700' },
  texts: { flex: 1, gap: 2 },
  note: { fontSize: font.small, fontStyle: 'italic' },
});
