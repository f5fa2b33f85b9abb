import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Arrow } from '@/components/calendar/Arrow';
import { MonthGrid } from '@/components/calendar/MonthGrid';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { BottomConfirm, type BottomConfirmHandle } from '@/components/notice/BottomConfirm';
import { PeriodBody } from '@/components/period/PeriodBody';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { space } from '@/Themes/tokens';
import { DayItem } from './DayItem';
import { duplicateWeek } from './month';
import { Summary } from './Summary';
import { useMonthlyPlan } from './useMonthlyPlan';

const usualQuestion = 'Bạn xác nhận thông tin đăng kí như trên';
const questionOnRepeats = 'Lịch làm việc bạn đăng kí có cửa hàng đến trên 1 lần trong tuần,Bạn muốn tiếp tục đăng kí?';

/** An employee plans a month: each day's stores, or why it is free. */
export function MonthlyPlan({ navigation }: ScreenProps) {
  const { menuNameVN } = useAppState((state) => state.kpiinfo);
  const { fill, ink } = filled(useColors().primary);
  const { month, plan, busy, canSend, mayGo, send, turn, open } = useMonthlyPlan(navigation);
  const question = useRef<BottomConfirmHandle>(null);
  const ask = async () => {
    if (await mayGo()) question.current?.show();
  };
  const confirmed = () => {
    question.current?.hide();
    return send();
  };
  return (
    <Page>
      <HeaderCustom
        title={menuNameVN || 'Đăng ký lịch tháng'}
        leftFunc={navigation.goBack}
        iconRight="cloud-upload-alt"
        rightFunc={canSend && ask}
        busy={busy}
      />
      {/* The plan cannot be changed while it is sent. */}
      <View pointerEvents={busy ? 'none' : 'auto'} style={styles.month}>
        <Summary plan={plan} />
        <View style={[styles.bar, { backgroundColor: fill }]}>
          <Arrow to="left" label="Tháng trước" color={ink} onPress={() => turn(-1)} />
          <AppText role="heading" aria-live="polite" style={[styles.title, { color: ink }]}>
            {month.period.format('MMMM, YYYY')}
          </AppText>
          <Arrow to="right" label="Tháng sau" color={ink} onPress={() => turn(1)} />
        </View>
        <PeriodBody of={month} busyText="Đang tải dữ liệu...">
          {({ days }) =>
            days.length ? (
              <ScrollView contentContainerStyle={styles.grid}>
                <MonthGrid days={days} onDay={open} renderDay={(day) => <DayItem day={day} />} />
              </ScrollView>
            ) : (
              <EmptyState text="Không có dữ liệu" />
            )
          }
        </PeriodBody>
      </View>
      <BottomConfirm
        ref={question}
        title={plan && duplicateWeek(plan) ? questionOnRepeats : usualQuestion}
        onConfirm={confirmed}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  month: { flex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: space.xs },
  title: { fontWeight: '700' },
  grid: { paddingBottom: space.xxl },
});
