import { FlatList, StyleSheet } from 'react-native';
import { GmailStyleSwipeableRow } from '@/components/swipe/GmailStyleSwipeableRow';
import { Card } from '@/components/view/Card';
import { EmptyState } from '@/components/view/EmptyState';
import { FloatActionButton, TypeFAB } from '@/components/view/FloatActionButton';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { uuid } from '@/platform/uuid';
import {
  DataDisplaySituation,
  deleteItemDisplaySituation,
  getDataDisplaySituation,
  reopenSituations,
  type Situation,
} from '@/storage/display/situations';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { lastQuestion } from '../../kit/rules/usual';
import { SituationForm } from './SituationForm';
import { SituationPhotos } from './SituationPhotos';
import { type Situations, useSituations } from './useSituations';

/** What is wrong with the displays of a store, entry by entry. It may be sent on any day. */
export function DisplaySituations({ navigation }: ScreenProps) {
  const visit = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const situations = useSituations({ ...visit, reportId });
  const { rows, reload, form, open } = situations;
  const report = useVisitReport({
    closedBy: [],
    isSent: rows && rows[0]?.upload === 1,
    reopen: ({ visit }) => reopenSituations(visit).then(reload),
    read: ({ visit }) => getDataDisplaySituation(visit),
    checks: lastQuestion,
    send: (all, { visit }) => DataDisplaySituation(all, visit, reload),
  });
  if (form && report.isOpen) {
    return <SituationForm title={report.menu.menuNameVN} form={form} situations={situations} />;
  }
  return (
    <ReportPage navigation={navigation} report={report} isLoading={situations.isLoading}>
      <FlatList
        data={rows}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.list}
        ListEmptyComponent={<EmptyState text="Không có dữ liệu" />}
        renderItem={({ item, index }) => (
          <SituationCard situation={item} index={index} isOpen={report.isOpen} situations={situations} />
        )}
      />
      {report.isOpen && (
        <FloatActionButton
          typeAction={TypeFAB.pressItem}
          iconActionName="add"
          onAction={() => open({ guiId: uuid() })}
        />
      )}
    </ReportPage>
  );
}

interface CardProps {
  situation: Situation;
  index: number;
  isOpen: boolean;
  situations: Situations;
}

/** A press on the texts opens the situation for changes, a swipe deletes it. */
function SituationCard({ situation, index, isOpen, situations }: CardProps) {
  const { guiId, issueDisplay, displayItemName, note, upload } = situation;
  const { open, remove } = situations;
  return (
    <GmailStyleSwipeableRow
      enableRight={!isOpen || upload === 1}
      deleteItem={() => void remove([situation], () => deleteItemDisplaySituation(situation))}
    >
      <Card>
        <Press disabled={!isOpen} onPress={() => open(situation)} style={styles.texts}>
          <AppText style={styles.issue}>{phrase`${index + 1}. Thông tin/Vấn đề trưng bày : ${issueDisplay}`}</AppText>
          <AppText>{phrase`Gói Trưng Bày : ${displayItemName}`}</AppText>
          <AppText>{phrase`Tình trạng : ${note}`}</AppText>
        </Press>
        <SituationPhotos guiId={guiId} isOpen={isOpen} {...situations} />
      </Card>
    </GmailStyleSwipeableRow>
  );
}

const styles = StyleSheet.create({
  // Lets the user scroll the last card out from under the button.
  list: { flexGrow: 1, gap: space.m, padding: space.l, paddingBottom: 180 },
  texts: { gap: space.xs },
  issue: { fontWeight: '700' },
});
