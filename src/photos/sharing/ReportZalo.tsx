import { FlatList, StyleSheet, View } from 'react-native';
import { CalendarSelected } from '@/components/calendar/CalendarSelected';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { PullDown } from '@/components/list/pullDown';
import { LoadingView } from '@/components/loading/LoadingView';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Card } from '@/components/view/Card';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import { dayjs } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, radius, space } from '@/Themes/tokens';
import { PhotoImage } from '../grid/PhotoImage';
import { photosOfReport, type StoreReport } from './storeReports';
import { useStoreReports } from './useStoreReports';

/** The stores that have a report on a day. Each opens its message, which the user can share. */
export function ReportZalo({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const { day, setDay, rows, isLoading, reload } = useStoreReports(0);
  return (
    <Page>
      <HeaderCustom
        title={title}
        subTitle={dayjs(day || undefined).format('DD/MM/YYYY')}
        leftFunc={() => navigation.goBack()}
        iconRight="calendar-alt"
        rightFunc={() => void chooseDay({ day, setDay })}
      />
      <LoadingView isLoading={isLoading} />
      {(rows || !isLoading) && (
        <FlatList
          data={rows}
          keyExtractor={({ ShopId }) => String(ShopId)}
          contentContainerStyle={styles.list}
          refreshControl={<PullDown refreshing={false} onRefresh={() => void reload()} />}
          ListEmptyComponent={<NoRows text="Không có dữ liệu" isKnown={!!rows} onRetry={reload} />}
          renderItem={({ item }) => (
            <ReportCard
              report={item}
              onPress={() => navigation.navigate('shopreportzalo', { dataMain: item, date: day })}
            />
          )}
        />
      )}
    </Page>
  );
}

function ReportCard({ report, onPress }: { report: StoreReport; onPress: () => void }) {
  const { accent, greylight } = useColors();
  const overview = photosOfReport(report).find(({ PhotoType }) => PhotoType === 'Overview');
  const faint = [styles.line, { color: greylight }];
  return (
    <Card onPress={onPress} style={styles.card}>
      <PhotoImage photoPath={overview?.PhotoPath} style={styles.photo} />
      <View style={styles.texts}>
        <AppText style={{ color: accent, fontWeight: '700' }}>{phrase`Cửa hàng: ${report.ShopName}`}</AppText>
        <AppText style={faint}>{phrase`Mã cửa hàng: ${report.ShopCode}`}</AppText>
        <AppText style={faint}>{phrase`Địa chỉ: ${report.ShopAddress}`}</AppText>
      </View>
    </Card>
  );
}

/** The sheet stays open, because the user may look at several days. */
function DaySheet({ payload }: SheetProps<Pick<ReturnType<typeof useStoreReports>, 'day' | 'setDay'>>) {
  return (
    <View style={styles.calendar}>
      <CalendarSelected isBetween={false} defaultDate={payload.day} onChangeData={payload.setDay} />
    </View>
  );
}

const chooseDay = registerSheet('calender-sheet', DaySheet);

const styles = StyleSheet.create({
  list: { flexGrow: 1, padding: space.l, gap: space.m },
  card: { flexDirection: 'row', gap: space.m, padding: space.m },
  photo: { width: 100, height: 100, borderRadius: radius.s },
  texts: { flex: 1, gap: space.xs },
  line: { fontSize: font.small },
  calendar: { paddingHorizontal: space.l, paddingBottom: space.l },
});
