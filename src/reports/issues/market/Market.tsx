import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { Badge } from '@/components/view/Badge';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import { type Checks, online } from '@/core/checks/checks';
import { useFocus } from '@/core/events/hooks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { usePhotoReport } from '@/photos/report/usePhotoReport';
import { type MarketIssue, uploadMarketIssues } from '@/storage/issues/market/marketIssues';
import { getAllPhotosUploaded } from '@/storage/photos/photoReads';
import { MarketGetList, MarketUpload } from '@/storage/queries/marketRows';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';

interface Facts {
  photos: readonly object[];
  unsent: readonly object[];
}

const checks: Checks<Facts> = [
  ({ photos }) => photos.length < 2 && { text: 'Bạn phải chụp tối thiểu 2 tấm hình', by: 'toast' },
  online('toast'),
  ({ unsent }) => !unsent.length && {},
];

/** What was seen in the market at a visit. */
export function Market({ navigation }: ScreenProps) {
  const visit = useAppState((state) => state.workinfo);
  const { data: issues, reload } = useLoaded(() => MarketGetList(visit));
  useFocus(() => void reload());
  const { menu, photos = [], take } = usePhotoReport();
  const photoType = String(menu.id);
  const report = useVisitReport<Facts>({
    closedBy: [],
    // More issues can be added after a send.
    isSent: false,
    read: async ({ visit }) => ({
      photos: await getAllPhotosUploaded(visit.reportId, visit.shopId, visit.workDate),
      unsent: await MarketUpload(visit),
    }),
    checks,
    send: (_, { visit }) => uploadMarketIssues(visit).then(reload),
  });
  const album = { reportId: menu.id, shopId: visit.shopId, photoType, photoDate: visit.workDate };
  return (
    <ReportPage navigation={navigation} report={report} title="Báo cáo thị trường" isLoading={!issues}>
      <GroupedList
        rows={issues ?? []}
        empty="Chưa có vấn đề"
        header={<View style={{ height: space.l }} />}
        renderRow={(issue) => <IssueRow issue={issue} />}
      />
      <View style={styles.actions}>
        <Button
          icon="plus"
          title="Thêm"
          disabled={report.busy}
          onPress={() => navigation.navigate('marketcreate')}
          style={styles.action}
        />
        {!!issues?.length && (
          <>
            <Button
              kind="quiet"
              icon="camera"
              title="Chụp hình"
              disabled={report.busy}
              onPress={() => take({ photoType })}
              style={styles.action}
            />
            <Button
              kind="quiet"
              title={`Hình đã chụp (${photos.length})`}
              onPress={() => navigation.navigate('AlbumPhoto', album)}
              style={styles.action}
            />
          </>
        )}
      </View>
    </ReportPage>
  );
}

function IssueRow({ issue }: { issue: MarketIssue }) {
  const { success, danger } = useColors();
  const isSent = issue.upload === 1;
  return (
    <Card style={styles.issue}>
      <View style={styles.texts}>
        <AppText style={{ fontWeight: '600' }}>{`Ngành hàng: ${issue.categoryName ?? ''}`}</AppText>
        <AppText>{`Hạng mục: ${issue.optionName ?? ''}`}</AppText>
        <AppText numberOfLines={2}>{`Vấn đề:${issue.surveyDisplayName ?? ''}`}</AppText>
        <AppText numberOfLines={4}>{`Ghi chú: ${issue.content ?? ''}`}</AppText>
      </View>
      <Badge text={isSent ? 'OK' : 'NO'} color={isSent ? success : danger} />
    </Card>
  );
}

const styles = StyleSheet.create({
  issue: { flexDirection: 'row', gap: space.m, marginHorizontal: space.l, marginBottom: space.m },
  texts: { flex: 1, gap: 2 },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.s,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
  },
  action: { flexGrow: 1 },
});
