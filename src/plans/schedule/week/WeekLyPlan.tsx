import { StyleSheet } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Icon } from '@/components/icon/Icon';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';
import { useSchedule } from './useSchedule';
import { Weeks } from './Weeks';

/** The employee's working times week by week, and the changes that they propose to their manager. */
export function WeekLyPlan({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN) || 'Lịch làm việc (WeekLy)';
  const { accent } = useColors();
  const plan = useSchedule(navigation);
  const { month, isSending } = plan;
  return (
    <Page>
      <HeaderCustom
        title={title}
        leftFunc={navigation.goBack}
        iconRight="cloud-upload-alt"
        rightFunc={plan.sendScheduleChanges}
        disabled={month.isLoading}
        busy={isSending}
      />
      <Press disabled={isSending} onPress={plan.chooseMonth} style={styles.month}>
        <AppText style={[styles.monthName, { color: accent }]}>
          {phrase`${month.period.monthname} ${month.period.yearname}`}
        </AppText>
        <Icon name="angle-right" size={18} color={accent} />
      </Press>
      <PeriodBody of={month} busyText="Đang cập nhật dữ liệu">
        {(schedule) => <Weeks schedule={schedule} plan={plan} />}
      </PeriodBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  month: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s, paddingHorizontal: space.l },
  monthName: { fontSize: font.title, fontWeight: '700' },
});
