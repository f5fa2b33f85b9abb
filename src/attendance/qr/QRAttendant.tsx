import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Icon } from '@/components/icon/Icon';
import { PullDown } from '@/components/list/pullDown';
import { Card } from '@/components/view/Card';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled, readable } from '@/core/view/readable';
import type { ScanParams } from '@/photos/qr/accept';
import { font, shadow, space } from '@/Themes/tokens';
import { type PastMark, useQrAttendance } from './useQrAttendance';

/** Attendance away from the stores, for which the user scans a QR code instead of taking a photo. */
export function QRAttendant({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const { marks, config, isLocked, isLoading, hasFailed, load } = useQrAttendance();
  const scan = () => {
    const params: ScanParams = {
      isSendEvent: true,
      eventName: 'QR_SEND_DATA',
      isCheckType: true,
      typeCheck: config.typeAttendant,
      errorNotify: 'Sai mã QR!',
      titleQR: config.titleAttendant,
    };
    navigation.navigate('qrcode', params);
  };
  return (
    <Page>
      <HeaderCustom title={title} leftFunc={navigation.goBack} />
      <FlatList
        data={marks}
        keyExtractor={({ date, time }, index) => `${date} ${time} ${index}`}
        renderItem={({ item }) => <MarkRow mark={item} />}
        refreshControl={<PullDown refreshing={isLoading} onRefresh={load} />}
        ListHeaderComponent={hasFailed && !isLoading ? <NoRows text="" isKnown={false} onRetry={load} /> : undefined}
        ListEmptyComponent={
          hasFailed || isLoading ? undefined : <NoRows icon="qrcode" text="Chưa có chấm công" isKnown onRetry={load} />
        }
        contentContainerStyle={styles.list}
      />
      {!isLocked && <ScanButton onPress={scan} />}
    </Page>
  );
}

function MarkRow({ mark: { typeAttendant, time, date, color } }: { mark: PastMark }) {
  const { light, greylight } = useColors();
  return (
    <Card style={[styles.mark, { borderLeftColor: color }]}>
      <AppText style={[styles.type, { color: readable(color, light) }]}>{typeAttendant}</AppText>
      <View style={styles.when}>
        <AppText style={styles.time}>{time}</AppText>
        <AppText style={{ color: greylight }}>{date}</AppText>
      </View>
    </Card>
  );
}

function ScanButton({ onPress }: { onPress: () => void }) {
  const { fill, ink } = filled(useColors().primary);
  const { bottom } = useSafeAreaInsets();
  return (
    <Press
      aria-label="Quét mã QR"
      onPress={onPress}
      style={[styles.scan, { backgroundColor: fill, bottom: bottom + space.xl }]}
    >
      <Icon type="material" name="qr-code-scanner" size={32} color={ink} />
    </Press>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, padding: space.l, gap: space.m, paddingBottom: 110 },
  mark: { borderLeftWidth: 5 },
  type: { fontWeight: '700', textTransform: 'uppercase' },
  when: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline' },
  time: { fontSize: font.large, fontWeight: '600', fontVariant: ['tabular-nums'] },
  scan: {
    position: 'absolute',
    right: space.xl,
    width: 68,
    height: 68,
    borderRadius: 34,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: shadow.raised,
  },
});
