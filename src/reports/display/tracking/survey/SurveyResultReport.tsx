import { StyleSheet, View } from 'react-native';
import { recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { QuestionInput } from '@/inputs/QuestionInput';
import { updateItemSurvey } from '@/storage/tracking/entries';
import { dataSurveyResult } from '@/storage/tracking/sends';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../../../kit/frame/ReportPage';
import { tabsBy } from '../settings';
import { TrackingGrid } from '../TrackingGrid';
import { useTrackingItems } from '../useTrackingItems';
import { useTrackingReport } from '../useTrackingReport';
import { checksOf, questionOf, type SurveySettings } from './questions';

/** Questions about a store in groups, each answered with one of its choices. */
export function SurveyResultReport({ navigation }: ScreenProps) {
  const { light, surface } = useColors();
  const settings = recordIn<SurveySettings>(useAppState((state) => state.kpiinfo.reportItem)) ?? {};
  const { TrackingId: trackings = 0 } = settings;
  const report = useTrackingReport({
    trackings,
    closedBy: ['otherDay', 'lock'],
    checks: checksOf(settings),
    send: (visit, rows) => dataSurveyResult([...rows], visit, trackings),
  });
  const { rows, form } = useTrackingItems(report, trackings, {
    save: ({ workId = null }, { id: itemId }, { textValue = '' }) => updateItemSurvey({ workId, itemId, textValue }),
  });
  return (
    <ReportPage navigation={navigation} report={report} button={report.isLocked ? {} : undefined} isLoading={!rows}>
      <TrackingGrid
        tabs={tabsBy(rows ?? [], 'trackingId', 'trackingName').map((tab) => ({ ...tab, count: undefined }))}
        levels={[]}
        renderRow={(row) => (
          <View key={row.id} style={[styles.question, { backgroundColor: light, borderColor: surface }]}>
            <QuestionInput
              question={questionOf(row)}
              isOpen={form.canEdit()}
              onChange={(answer) => form.onChange(row, answer)}
            />
          </View>
        )}
      />
    </ReportPage>
  );
}

const styles = StyleSheet.create({ question: { padding: space.l, borderBottomWidth: 1 } });
