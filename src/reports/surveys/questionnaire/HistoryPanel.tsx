import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { todayText } from '@/components/calendar/days';
import { GroupedList } from '@/components/list/GroupedList';
import { chooseDay } from '@/components/period/DayWheelSheet';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import { dayjs } from '@/core/format/dates';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { font, space } from '@/Themes/tokens';
import { GetCTSSHistory, type SurveyRecord } from './requests';

/** The questionnaires that were sent for a store on a day. */
export function HistoryPanel({ shopId }: { shopId: number | null | undefined }) {
  const [day, setDay] = useState(todayText);
  const records = useLoaded(() => GetCTSSHistory(Number(dayjs(day).format('YYYYMMDD')), shopId), day);
  const choose = async () => setDay((await chooseDay({ day, max: todayText() })) || day);
  return (
    <View style={styles.panel}>
      <Button
        kind="quiet"
        icon="calendar-alt"
        title={`Chọn ngày xem khảo sát ${dayjs(day).format('DD-MM-YYYY')}`}
        onPress={choose}
        style={styles.day}
      />
      <PeriodBody of={records} busyText="Đang tải dữ liệu...">
        {(data) => (
          <GroupedList
            rows={data}
            onRefresh={() => void records.reload()}
            renderRow={(record) => <RecordCard record={record} />}
          />
        )}
      </PeriodBody>
    </View>
  );
}

function RecordCard({ record }: { record: SurveyRecord }) {
  const { greylight } = useColors();
  const { groupName, groupId, model, createDate, detail } = record;
  return (
    <Card style={styles.record}>
      <AppText style={styles.name}>{groupName}</AppText>
      <AppText>{`${groupId === 1 ? 'Model: ' : 'Model thay thế: '}${model ?? ''}`}</AppText>
      <AppText style={[styles.date, { color: greylight }]}>{createDate}</AppText>
      <AppText>{detail}</AppText>
    </Card>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  day: { margin: space.l, marginBottom: space.s },
  record: { marginHorizontal: space.l, marginVertical: space.s },
  name: { fontWeight: '700' },
  date: { fontSize: font.small },
});
