import { StyleSheet } from 'react-native';
import { dayText } from '@/components/calendar/days';
import { WeekStrip } from '@/components/calendar/WeekStrip';
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Button } from '@/components/view/Button';
import { Page } from '@/components/view/Page';
import { dayjs } from '@/core/format/dates';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { namedColor, type Palette } from '@/Themes/palettes';
import { space } from '@/Themes/tokens';
import { chooseEmployee } from '../chooseEmployee';
import { PersonHead } from './PersonHead';
import { RequestCard } from './RequestCard';
import type { PlanMarkedDate } from './rows';
import { useApprovals } from './useApprovals';
import type { Way } from './ways';

interface Props extends ScreenProps {
  way: Way;
}

/** A manager decides on the employees' requests. All decisions are sent together. */
export function ApprovalScreen({ navigation, way }: Props) {
  const colors = useColors();
  const title = useAppState((state) => state.kpiinfo.menuNameVN) || 'Duyệt lịch làm việc';
  const { list, shown, fault, busy, day, employeeName, ...approvals } = useApprovals(way, navigation);
  const search = async () => {
    const employees = (list.data?.employees ?? []).map((one) => ({ id: one.employeeName, name: one.employeeName }));
    const chosen = await chooseEmployee(employees, employeeName ?? '');
    if (chosen) approvals.showEmployee(String(chosen.id ?? ''));
  };
  return (
    <Page>
      <HeaderCustom
        title={title}
        subTitle={employeeName}
        leftFunc={navigation.goBack}
        iconMiddle="search"
        middleFunc={!!list.data && search}
        iconRight="cloud-upload-alt"
        rightFunc={!!list.data && approvals.send}
        disabled={list.isLoading}
        busy={busy}
      />
      <WeekStrip day={day} onDay={approvals.showDay} marks={marksOf(list.data?.marks ?? [], colors)} />
      <PeriodBody of={list} busyText="Đang cập nhật dữ liệu">
        {() => (
          <FaultPlace value={fault}>
            {approvals.isFiltered && <Button kind="plain" title="Xem tất cả yêu cầu" onPress={approvals.showAll} />}
            <GroupedList
              rows={shown}
              id="place"
              empty="Không có yêu cầu thay đổi lịch làm việc"
              extraData={[busy]}
              onRefresh={busy ? undefined : list.reload}
              renderRow={(row, index) => {
                const before = shown[index - 1];
                const isNewPerson = before?.employeeId !== row.employeeId;
                return (
                  <>
                    {isNewPerson && <PersonHead row={row} head={way.head} />}
                    {(isNewPerson || before?.auditDate !== row.auditDate) && (
                      <AppText style={styles.day}>{row.dayName}</AppText>
                    )}
                    <RequestCard
                      key={row.place}
                      row={row}
                      way={way}
                      busy={busy}
                      onEnter={(values) => approvals.enter(row.place, values)}
                      onExpand={(expandShops) => approvals.changeRow(row.place, { expandShops })}
                    />
                  </>
                );
              }}
            />
          </FaultPlace>
        )}
      </PeriodBody>
    </Page>
  );
}

const marksOf = (marks: readonly PlanMarkedDate[], colors: Palette) =>
  Object.fromEntries(
    marks.map(({ planDate, colorPlan }) => [
      dayText(dayjs(planDate)),
      { dotColor: readable(namedColor(colorPlan, colors) ?? colors.white, colors.primary) },
    ]),
  );

const styles = StyleSheet.create({
  day: { fontWeight: '700', paddingHorizontal: space.l, paddingVertical: space.m },
});
