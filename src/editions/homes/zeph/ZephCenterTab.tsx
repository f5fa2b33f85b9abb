import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { todayText } from '@/components/calendar/days';
import { ChipBar } from '@/components/chips/ChipBar';
import { Icon } from '@/components/icon/Icon';
import { LoadingView } from '@/components/loading/LoadingView';
import { dayjs } from '@/core/format/dates';
import type { Navigation } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { FittedText } from '@/core/view/FittedText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { useBusy } from '@/core/view/useBusy';
import { DashboardRouting } from '@/dashboards/home/routing/DashboardRouting';
import { type RoutingRow, type RoutingSummary, summaryIn } from '@/dashboards/home/routing/days';
import { useOfferedCodes } from '@/dashboards/home/summaries/StackedSummary';
import { DashboardAPI, TYPE_DASHBOARD } from '@/storage/dashboard/DashboardAPI';
import { font, radius, space } from '@/Themes/tokens';
import { loadWeek, type ZephWeekDay } from './week';

const { Attendant, Routing } = TYPE_DASHBOARD;

/** The employee's week with its days side by side. The user can switch to the summary of the routing. */
export function ZephCenterTab({ navigation }: { navigation: Navigation }) {
  const { primary, light } = useColors();
  const { data: offered } = useOfferedCodes([Routing]);
  const [busy, run] = useBusy();
  const [selected, select] = useState<string>(Attendant);
  const [days, setDays] = useState<ZephWeekDay[]>([]);
  const [routing, setRouting] = useState<RoutingSummary>();

  const showWeek = async (pageNum = 0, date = todayText()) => {
    const week = await loadWeek(pageNum, date);
    if (week) setDays(week);
  };
  const showRouting = () =>
    DashboardAPI.DataSummary<RoutingRow>(Routing, (rows) => setRouting((known) => summaryIn(rows) ?? known));
  const press = (code: string) =>
    run(async () => {
      select(code);
      await (code === Routing ? showRouting() : showWeek());
    });
  const start = useEffectEvent(() => run(showWeek));
  useEffect(() => void start(), []);

  const { fill } = filled(primary);
  return (
    <View style={[styles.area, { backgroundColor: fill }]}>
      {selected === Routing ? (
        <DashboardRoutingZeph navigation={navigation} data={routing} />
      ) : (
        <Week days={days} onTurn={(by, from) => run(() => showWeek(by, from))} navigation={navigation} />
      )}
      {offered && (
        <View style={{ backgroundColor: light }}>
          <ChipBar
            chips={[{ id: Attendant, name: 'Attendant' }, ...offered.map((id) => ({ id, name: 'Routing' }))]}
            chosen={[selected]}
            onPress={({ id }) => press(id)}
          />
        </View>
      )}
      <LoadingView isLoading={busy} styles={styles.busy} />
    </View>
  );
}

interface RoutingProps {
  navigation: Navigation;
  data?: RoutingSummary;
}

/** Without a title, because the button below already names it. */
export const DashboardRoutingZeph = ({ navigation, data }: RoutingProps) => (
  <DashboardRouting navigation={navigation} data={{ ...data, titleChart: undefined }} />
);

interface WeekProps {
  days: readonly ZephWeekDay[];
  navigation: Navigation;
  onTurn: (by: number, from?: string) => void;
}

function Week({ days, navigation, onTurn }: WeekProps) {
  const isWhole = days.length === 7;
  return (
    <View style={styles.week}>
      {isWhole && <Turn icon="arrow-left" label="Tuần trước" onPress={() => onTurn(-7, days[0]?.date)} />}
      {days.map((day, index) => (
        <Day
          // biome-ignore lint/suspicious/noArrayIndexKey: a day is identified by its place in the week
          key={index}
          day={day}
          onPress={() => navigation.navigate('attendanthistory', { planDate: dayjs(day.date).format('YYYY-MM-DD') })}
        />
      ))}
      {isWhole && <Turn icon="arrow-right" label="Tuần sau" onPress={() => onTurn(7, days[6]?.date)} />}
    </View>
  );
}

function Turn({ icon, label, onPress }: { icon: string; label: string; onPress: () => void }) {
  const { light, accent } = useColors();
  return (
    <Press aria-label={label} onPress={onPress} hitSlop={space.s} style={[styles.turn, { backgroundColor: light }]}>
      <Icon name={icon} size={14} color={accent} />
    </Press>
  );
}

function Day({
  day: { dayName, date, target, actual, l1, i, l2, o },
  onPress,
}: {
  day: ZephWeekDay;
  onPress: () => void;
}) {
  const { primary, redgray } = useColors();
  const { fill, ink } = filled(dayjs(date).isSame(dayjs(), 'day') ? redgray : primary);
  const inked = { color: ink };
  return (
    <Press onPress={onPress} style={[styles.day, { backgroundColor: fill }]}>
      <View style={styles.name}>
        <AppText maxFontSizeMultiplier={1} numberOfLines={1} style={styles.nameText}>
          {dayName}
        </AppText>
        <AppText maxFontSizeMultiplier={1} style={[styles.nameText, styles.number]}>
          {dayjs(date).format('DD')}
        </AppText>
      </View>
      <FittedText style={[styles.value, inked]}>{target ?? '-'}</FittedText>
      <AppText style={[styles.label, inked]}>{l1}</AppText>
      <FittedText style={[styles.value, inked]}>{i}</FittedText>
      <AppText style={[styles.label, inked]}>{l2}</AppText>
      <FittedText style={[styles.value, inked]}>{o}</FittedText>
      <FittedText style={[styles.value, inked]}>{actual}</FittedText>
    </Press>
  );
}

const styles = StyleSheet.create({
  area: { minHeight: 210, borderTopLeftRadius: radius.l, borderTopRightRadius: radius.l, overflow: 'hidden' },
  busy: { position: 'absolute', top: space.l, left: 0, right: 0, pointerEvents: 'none' },
  week: { flex: 1, flexDirection: 'row', alignItems: 'center', padding: space.s },
  turn: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  day: { flex: 1, alignItems: 'center', paddingVertical: space.xs, borderRadius: radius.s },
  name: { alignItems: 'center', minWidth: 32, padding: 2, borderRadius: radius.s, backgroundColor: '#fff' },
  nameText: { fontSize: font.tiny, color: '#000' },
  number: { fontWeight: '700' },
  value: { fontSize: font.tiny, fontWeight: '700', textAlign: 'center' },
  label: { fontSize: 9, textAlign: 'center' },
});
