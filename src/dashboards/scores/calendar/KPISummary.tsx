import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MonthGrid } from '@/components/calendar/MonthGrid';
import type { MonthChoice } from '@/components/calendar/monthChoice';
import { FormGroup } from '@/components/form/FormGroup';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Icon } from '@/components/icon/Icon';
import { chooseMonth } from '@/components/period/MonthSheet';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Button } from '@/components/view/Button';
import { Page } from '@/components/view/Page';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { dataOf } from '@/core/request/dataOf';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { usePeriodData } from '@/core/view/usePeriodData';
import { useSelection } from '@/core/view/useSelection';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { font, radius, space } from '@/Themes/tokens';
import { DetailsWindow } from '../../parts/DetailsWindow';
import { startMonth } from '../../parts/startMonth';
import { compareDays } from './ComparisonSheet';
import { DayView } from './DayView';
import { type KPISummaryDay, shortDay } from './days';

type Day = KPISummaryDay & { id: number };

async function daysOf({ month = 0, year = 0 }: MonthChoice): Promise<Day[] | undefined> {
  const days = await dataOf<KPISummaryDay[]>((onDays) => DashboardAPI.GetDataKPISummary(month, year, onDays));
  return days?.map((day) => ({ ...day, id: day.dayInt }));
}

/**
 * The results of a month by day. A long press starts or ends a comparison of days, which may be in different months.
 */
export function KPISummary({ navigation }: ScreenProps) {
  const { menuNameVN } = useAppState((state) => state.kpiinfo);
  const month = usePeriodData<MonthChoice, Day[]>({
    load: daysOf,
    initialPeriod: startMonth,
  });
  const compared = useSelection<Day>();
  const [shown, setShown] = useState<Day>();
  const press = (day: Day) => {
    if (!isOn(day.enableDay)) return;
    if (compared.isOn) compared.toggle(day);
    else setShown(day);
  };
  return (
    <Page>
      <HeaderCustom title={menuNameVN || 'Đăng ký lịch tháng'} leftFunc={navigation.goBack} />
      <View style={styles.top}>
        <FormGroup
          value={phrase`${month.period.monthname} - ${month.period.yearname}`}
          iconRight="calendar-alt"
          rightFunc={() => void month.choose(chooseMonth)}
          containerStyle={styles.month}
        />
        {compared.isOn && <Button icon="not-equal" title="Xem" onPress={() => void compareDays(compared.chosen)} />}
      </View>
      <PeriodBody of={month} busyText="Đang cập nhật dữ liệu">
        {(days) => (
          <ScrollView contentContainerStyle={styles.grid}>
            <MonthGrid
              days={days}
              onDay={press}
              onLongPress={(day) => (compared.isOn ? compared.end() : compared.start([day]))}
              renderDay={(day) => <DayItem day={day} isTicked={compared.isOn ? compared.has(day) : undefined} />}
            />
          </ScrollView>
        )}
      </PeriodBody>
      <DetailsWindow of={shown} onClose={() => setShown(undefined)}>
        {(day) => <DayView key={day.dayInt} day={day} />}
      </DetailsWindow>
    </Page>
  );
}

/** `isTicked` is missing while no days are compared. */
function DayItem({ day, isTicked }: { day: Day; isTicked?: boolean }) {
  const colors = useColors();
  return (
    <View style={[styles.day, !isOn(day.enableDay) && styles.dimmed]}>
      <AppText maxFontSizeMultiplier={1} style={styles.date}>
        {shortDay(day.date)}
      </AppText>
      {!!day.titleDate && (
        <AppText
          maxFontSizeMultiplier={1}
          style={[styles.badge, { backgroundColor: colors.greydark, color: colors.white }]}
        >
          {day.titleDate}
        </AppText>
      )}
      {!!day.note && (
        <AppText numberOfLines={2} style={[styles.note, { color: readable(colors.danger, colors.light) }]}>
          {day.note}
        </AppText>
      )}
      <View style={styles.mark}>
        {isTicked !== undefined && (
          <Icon
            name={isTicked ? 'check-circle' : 'ellipse-outline'}
            size={mark}
            color={isTicked ? readable(colors.success, colors.light) : colors.dark}
          />
        )}
      </View>
    </View>
  );
}

const mark = 14;
// The styles reserve room for the button and the marks that a long press adds. Otherwise, the days would move under the
// finger.
const styles = StyleSheet.create({
  top: { minHeight: 48 + 2 * space.s, flexDirection: 'row', alignItems: 'center', gap: space.s, padding: space.s },
  month: { flex: 1 },
  grid: { paddingBottom: space.xxl },
  day: { flex: 1, alignSelf: 'stretch', alignItems: 'center', gap: 2 },
  dimmed: { opacity: 0.4 },
  date: { fontSize: font.small, fontWeight: '600' },
  badge: {
    fontSize: font.tiny,
    textAlign: 'center',
    borderRadius: radius.s,
    paddingHorizontal: space.xs,
    overflow: 'hidden',
  },
  note: { fontSize: font.tiny, textAlign: 'center' },
  mark: { flex: 1, minHeight: mark, alignSelf: 'flex-end', justifyContent: 'flex-end' },
});
