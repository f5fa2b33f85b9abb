import { StyleSheet, View } from 'react-native';
import { WeekStrip } from '@/components/calendar/WeekStrip';
import { SearchField } from '@/components/form/SearchField';
import { Toggle } from '@/components/form/Toggle';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import { Page } from '@/components/view/Page';
import { isOn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import type { DayPlanRow } from './dayPlan';
import { showRequest } from './RequestSheet';
import { type EarlyRequest, requestsOfEdition } from './requests';
import { useDayPlan } from './useDayPlan';

/** At which stores the employee works on a day. */
export function WorkingPlan({ navigation }: ScreenProps) {
  const plan = useDayPlan(navigation);
  const { rows, shown, isSending } = plan;
  return (
    <Page>
      <HeaderCustom
        title="Lịch làm việc"
        leftFunc={navigation.goBack}
        iconRight="cloud-upload-alt"
        rightFunc={!plan.isLoading && isOn(rows[0]?.isEdit) && plan.save}
        busy={isSending}
      />
      <View pointerEvents={isSending ? 'none' : 'auto'} style={{ flex: 1 }}>
        <WeekStrip day={plan.period} onDay={(day) => plan.choose(async () => day)} />
        <SearchField
          placeholder="Tìm kiếm cửa hàng"
          value={plan.search}
          onChange={plan.setSearch}
          containerStyle={styles.search}
        />
        <PeriodBody of={plan} busyText="Đang cập nhật lịch làm việc">
          {() => (
            <GroupedList
              rows={shown}
              id="stt"
              empty="Không có lịch làm việc"
              renderRow={(row) => (
                <StoreCard
                  row={row}
                  onTurn={() => plan.turn(row)}
                  onRequest={(request) => showRequest({ request, row, send: (changed) => plan.send(request, changed) })}
                />
              )}
            />
          )}
        </PeriodBody>
      </View>
    </Page>
  );
}

interface Props {
  row: DayPlanRow;
  onTurn: () => void;
  onRequest: (request: EarlyRequest) => void;
}

const StoreCard = ({ row, onTurn, onRequest }: Props) => (
  <Card style={styles.card}>
    <View style={styles.head}>
      <View style={styles.texts}>
        <AppText style={styles.name}>{row.shopName}</AppText>
        <Line icon="hashtag" text={row.shopCode} />
        <Line icon="map-marker-alt" text={row.address} />
        <Line icon="clock" text={row.shiftView} />
      </View>
      <Toggle label={row.shopName ?? ''} on={isOn(row.isWorking)} disabled={!isOn(row.isEdit)} onTurn={onTurn} />
    </View>
    {requestsOfEdition.length > 0 && (
      <View style={styles.requests}>
        {requestsOfEdition.map((request) => (
          <Button
            key={request.title}
            title={request.button}
            color={row[request.color] || undefined}
            onPress={() => onRequest(request)}
            style={styles.request}
          />
        ))}
      </View>
    )}
  </Card>
);

const Line = ({ icon, text }: { icon: string; text: string | null }) =>
  !!text && (
    <View style={styles.line}>
      <View style={styles.icon}>
        <Icon name={icon} size={13} />
      </View>
      <AppText style={styles.text}>{text}</AppText>
    </View>
  );

const styles = StyleSheet.create({
  search: { marginHorizontal: space.l, marginVertical: space.s },
  card: { marginHorizontal: space.l, marginVertical: space.xs },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: space.m },
  texts: { flex: 1, gap: space.xs },
  name: { fontWeight: '700' },
  line: { flexDirection: 'row', gap: space.s },
  icon: { width: 16, paddingTop: 2, alignItems: 'center' },
  text: { flex: 1, fontSize: font.small },
  requests: { flexDirection: 'row', gap: space.s },
  request: { flex: 1 },
});
