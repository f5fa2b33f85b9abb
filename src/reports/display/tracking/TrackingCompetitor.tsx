import { StyleSheet, View } from 'react-native';
import { LoadingView } from '@/components/loading/LoadingView';
import { FloatActionButton } from '@/components/view/FloatActionButton';
import { isOn } from '@/core/format/read';
import type { Navigation } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { updateNoteTracking } from '@/storage/tracking/entries';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { showFormNote } from '../../kit/notes/FormNote';
import { CategoryPhotos } from '../../kit/photoGroups/CategoryPhotos';
import { groupingOf, ofOthers, tabsBy, trackingSettings } from './settings';
import { TrackingGrid } from './TrackingGrid';
import { TrackingItem } from './TrackingItem';
import { useTrackingItems } from './useTrackingItems';

interface Props {
  navigation: Navigation;
  report: VisitReport;
}

/** The items of a report's trackings. Every keystroke is saved. */
export function TrackingCompetitor({ navigation, report }: Props) {
  const visit = useAppState((state) => state.workinfo);
  const settings = trackingSettings(useAppState((state) => state.kpiinfo));
  const { DisplayCompetitor: trackings } = settings;
  const { code, name, levels } = groupingOf(settings);
  const { rows, isFree, share, form } = useTrackingItems(report, trackings);
  if (!rows) return <LoadingView isLoading title="Đang cập nhật dữ liệu" />;

  const tabs = tabsBy(rows, code, name).map((tab) => ({
    ...tab,
    title: isOn(settings.isOnlyItem) ? ofOthers : tab.title,
    category: tab.title,
  }));
  const write = (note: string) =>
    share(
      () => true,
      { note },
      () => void updateNoteTracking(visit, note, trackings),
    );
  return (
    <View style={styles.page}>
      <TrackingGrid
        tabs={tabs}
        levels={levels}
        whole={rows}
        renderHead={({ category }) =>
          isOn(settings.isTakeByCate) && (
            <CategoryPhotos navigation={navigation} category={category} isClosed={report.isClosed} />
          )
        }
        renderRow={(row, place) => (
          <TrackingItem
            row={row}
            place={place}
            byKeypad={isOn(settings.isUseNumPad)}
            isOpen={form.canEdit()}
            onChange={form.onChange}
          />
        )}
      />
      {isOn(settings.isUseTool) && (
        <FloatActionButton
          typeAction="PRESS_ITEM"
          iconActionName="chatbox-ellipses"
          onAction={() =>
            showFormNote({ text: rows[0]?.note, isOpen: isFree, placeholder: 'Nhập nội dung...', onChange: write })
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
