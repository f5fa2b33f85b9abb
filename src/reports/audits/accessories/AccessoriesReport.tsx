import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { FloatActionButton, TypeFAB } from '@/components/view/FloatActionButton';
import { groupedBy } from '@/core/format/lists';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { type ProfileAnswer, sentAnswers } from '@/storage/audits/accessories/answers';
import { UploadController } from '@/storage/send/UploadController';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { AccessoriesModal } from './AccessoriesModal';
import { AccessoriesResRow } from './AccessoriesResRow';
import { choicesIn } from './choices';
import { checks, readUnsent } from './sending';
import { useAccessories } from './useAccessories';

const byType = (rows: readonly ProfileAnswer[]) =>
  Array.from(groupedBy(rows, 'shopProfileId'), ([shopProfileId, answers]) => ({ shopProfileId, answers }));

/** The furnishings of a store. The report accepts more answers after a send, and on any day. */
export function AccessoriesReport({ navigation }: ScreenProps) {
  const menu = useAppState((state) => state.kpiinfo);
  const visit = { ...useAppState((state) => state.workinfo), reportId: menu.id };
  const { rows = [], catalogue, reload, entering, ...accessories } = useAccessories(visit);
  const [isEntering, setEntering] = useState(false);
  const choices = choicesIn(menu.reportItem);
  const report = useVisitReport({
    closedBy: [],
    isSent: false,
    read: readUnsent,
    checks,
    send: ({ rows: unsent }, { visit }) =>
      UploadController.DataAccessories(sentAnswers(unsent, visit), visit, reload, reload),
  });

  if (isEntering && entering && catalogue) {
    return (
      <AccessoriesModal
        title={menu.menuNameVN}
        form={entering}
        data={catalogue}
        choices={choices}
        closedModal={() => setEntering(false)}
      />
    );
  }
  return (
    <ReportPage navigation={navigation} report={report} isLoading={accessories.isLoading}>
      <GroupedList
        rows={byType(rows)}
        id="shopProfileId"
        extraData={report.busy}
        footer={<View style={styles.end} />}
        renderRow={({ shopProfileId, answers }) => (
          <AccessoriesResRow key={shopProfileId} answers={answers} choices={choices} {...accessories.form} />
        )}
      />
      <FloatActionButton
        typeAction={TypeFAB.pressItem}
        iconActionName="add-circle"
        disabled={report.busy}
        onAction={() => setEntering(true)}
        containerStyle={styles.add}
      />
    </ReportPage>
  );
}

const styles = StyleSheet.create({ end: { height: 180 }, add: { bottom: space.xl } });
