import { StyleSheet, View } from 'react-native';
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { MenuItem } from '@/core/state/types';
import { space } from '@/Themes/tokens';
import { PersonDays } from './PersonDays';
import { useConfirmation } from './useConfirmation';
import { WeekSlides } from './WeekSlides';

/** A manager decides on the changes that employees propose for their schedules, week by week. */
export function ConfirmPlanWeekly({ navigation, route }: ScreenProps<{ menuitem?: MenuItem } | undefined>) {
  const { months, weeks, people, index, setIndex, shown, fault, isSending, change, sendWeeklyConfirm } =
    useConfirmation(navigation);
  return (
    <Page>
      <HeaderCustom
        title={route.params?.menuitem?.menuNameVN || 'Xác nhận LLV Tuần'}
        leftFunc={navigation.goBack}
        iconRight="cloud-upload-alt"
        rightFunc={sendWeeklyConfirm}
        disabled={months.isLoading}
        busy={isSending}
      />
      <PeriodBody of={months} busyText="Đang cập nhật dữ liệu">
        {() => (
          <FaultPlace value={fault}>
            <WeekSlides weeks={weeks} people={people} index={index} onIndex={setIndex} />
            <GroupedList
              rows={shown}
              id="employeeId"
              extraData={isSending}
              empty="Không có dữ liệu xác nhận"
              renderRow={(person, index) => (
                <PersonDays
                  key={`${person.weekByYear} ${person.employeeId}`}
                  person={person}
                  number={index + 1}
                  isOpen={!isSending}
                  onChange={(make) => change(person, make)}
                />
              )}
              onRefresh={months.reload}
              header={<View style={styles.end} />}
              footer={<View style={styles.end} />}
            />
          </FaultPlace>
        )}
      </PeriodBody>
    </Page>
  );
}

const styles = StyleSheet.create({ end: { height: space.s } });
