import { StyleSheet, View } from 'react-native';
import { LoadingView } from '@/components/loading/LoadingView';
import { FloatActionButton } from '@/components/view/FloatActionButton';
import { groupedBy } from '@/core/format/lists';
import { isOn } from '@/core/format/read';
import type { Navigation } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { insertTotalTrackingZeph, updateNoteTracking } from '@/storage/tracking/entries';
import { getListDataTracking } from '@/storage/tracking/items';
import { useReportRows } from '../frame/useReportRows';
import { showFormNote } from '../notes/FormNote';
import { CategoryPhotos } from './CategoryPhotos';
import { groupingOf, ofOthers, trackingSettings } from './settings';
import { TrackingGrid } from './TrackingGrid';

interface Props {
  navigation: Navigation;
  /** A change of it reads the entries again. */
  reload: number;
  /** No photo is taken any more. */
  Status: boolean;
}

/** The items of a report's trackings, kept with every keystroke. */
export function TrackingCompetitor({ navigation, reload, Status }: Props) {
  const visit = useAppState((state) => state.workinfo);
  const kpiinfo = useAppState((state) => state.kpiinfo);
  const settings = trackingSettings(kpiinfo);
  const { DisplayCompetitor: trackings } = settings;
  const { code, name, levels } = groupingOf(settings);

  const { rows, edit, put } = useReportRows({
    report: { ...visit, reportId: kpiinfo.id },
    load: () => getListDataTracking(visit, trackings),
    version: reload,
    id: 'id',
    save: (row, { display, textValue }) => insertTotalTrackingZeph(visit, row, textValue ?? display ?? null),
  });
  if (!rows) return <LoadingView isLoading title="Đang cập nhật dữ liệu" />;

  const tabs = [...groupedBy(rows, code)].map(([id, own]) => {
    const category = String(own[0]?.[name] ?? '');
    const title = isOn(settings.isOnlyItem) ? ofOthers : category;
    return { key: String(id), title, count: own.length, rows: own, category };
  });
  const write = (note: string) => {
    put(() => true, { note });
    void updateNoteTracking(visit, note, trackings);
  };
  return (
    <View style={styles.page}>
      <TrackingGrid
        tabs={tabs}
        levels={levels}
        byKeypad={isOn(settings.isUseNumPad)}
        onChange={edit}
        renderHead={({ category }) =>
          isOn(settings.isTakeByCate) && (
            <CategoryPhotos navigation={navigation} category={category} isClosed={Status} />
          )
        }
      />
      {isOn(settings.isUseTool) && (
        <FloatActionButton
          typeAction="PRESS_ITEM"
          iconActionName="chatbox-ellipses"
          onAction={() => showFormNote({ text: rows[0]?.note, placeholder: 'Nhập nội dung...', onChange: write })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
