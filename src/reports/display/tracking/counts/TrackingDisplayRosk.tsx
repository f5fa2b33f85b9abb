import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { recordIn } from '@/core/format/read';
import { Capitalize } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { ofEdition, ravenelApp } from '@/editions/config';
import { insertTracking } from '@/storage/tracking/entries';
import { getListItemDisplayROSK, getlistCompetitor } from '@/storage/tracking/items';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../../../kit/frame/ReportPage';
import { CategoryPhotos } from '../../../kit/photoGroups/CategoryPhotos';
import { TrackingGrid } from '../TrackingGrid';
import { TrackingItem } from '../TrackingItem';
import { checksWithPhotos } from './checks';
import { useCountReport } from './useCountReport';
import { useReason } from './useReason';

/** Whether a visit without counts can be sent with a reason. */
const hasNote = ofEdition({ [ravenelApp]: true }, false);
const checks = checksWithPhotos(hasNote);

const photoTypeOf = (brandId: number) => `${brandId === 40 ? 'DISPLAY_' : 'DISPLAY_COMPETITOR_'}${brandId}`;

/** How many units a store shows of each brand, with photos of them. */
export function TrackingDisplayRosk({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const visit = useAppState((state) => state.workinfo);
  const settings = useAppState((state) => state.kpiinfo.reportItem);
  const trackings = recordIn<{ TrackingDisplay: string }>(settings)?.TrackingDisplay;
  const { data: brands } = useLoaded(getlistCompetitor);
  const [note, write] = useReason();
  const { report, rows, form } = useCountReport({
    items: () => getListItemDisplayROSK(visit, trackings),
    save: insertTracking,
    note,
    checks,
  });
  const all = brands?.map(({ idCom, name }) => {
    const own = rows?.filter(({ competitorId }) => competitorId === idCom) ?? [];
    return { key: String(idCom), title: Capitalize(name ?? ''), count: own.length || undefined, rows: own, idCom };
  });
  // The tab of questions has no name, because they have no brand. It is left out when it is empty.
  const tabs = all?.filter(({ title, count }) => title || count);
  return (
    <ReportPage navigation={navigation} report={report} title={route.params?.titlePage} isLoading={!rows || !tabs}>
      {hasNote && (
        <View style={styles.note}>
          <FormGroup
            multiline
            title="Vui lòng làm báo cáo sau đó nhập ghi chú (*)"
            placeholder="Nhập ghi chú ở đây"
            editable={report.isOpen}
            value={note}
            handleChangeForm={write}
          />
        </View>
      )}
      <TrackingGrid
        tabs={tabs ?? []}
        levels={[]}
        renderHead={({ idCom }) => (
          <CategoryPhotos
            navigation={navigation}
            category={photoTypeOf(idCom)}
            isClosed={!report.isOpen}
            album="Album"
          />
        )}
        renderRow={(row, place) => (
          <TrackingItem
            row={row}
            place={place}
            name={row.category}
            placeholder="nhập số lượng"
            isOpen={form.canEdit()}
            onChange={form.onChange}
          />
        )}
      />
    </ReportPage>
  );
}

const styles = StyleSheet.create({ note: { padding: space.l } });
