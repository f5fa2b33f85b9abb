import { StyleSheet, useWindowDimensions } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { agrees, type Check, type Checks, online } from '@/core/checks/checks';
import { someIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { QuestionInput } from '@/inputs/QuestionInput';
import { draftOfDay, useDraftReport } from '@/storage/drafts/useDraftReport';
import { toldByToast } from '@/storage/send/sendAndTell';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { has } from '../../kit/rules/rows';
import { sureToSend } from '../../kit/rules/usual';
import { type AuditLine, GetListAudit, isSent, questionOf } from './lines';

type Lines = AuditLine[];

const isKnown: Check<Lines> = ([first]) =>
  Number(first?.upload ?? 0) > 1 && { text: 'Bạn đã gửi báo cáo này!', by: 'toast' };
const sendWithoutAnswers = agrees('Chú ý', 'Bạn chưa điền thông tin, có muốn tiếp tục?');
const isSure: Check<Lines> = (lines) =>
  (lines.some(({ posmValue }) => has(posmValue)) ? sureToSend : sendWithoutAnswers)(lines);
const checks: Checks<Lines> = [isKnown, isSure, online('toast')];

/** What the server wants to know of a store, item by item. */
export function AuditItemReport({ navigation }: ScreenProps) {
  const { height } = useWindowDimensions();
  const reportId = useAppState((state) => state.kpiinfo.id);
  const visit = useAppState((state) => state.workinfo);
  const {
    content: lines,
    hasFailed,
    load,
    edit,
    send: UploadTaskList,
  } = useDraftReport<Lines>({
    visit: { ...visit, reportId },
    name: draftOfDay(visit, 'AUDITITEMREPORT'),
    read: someIn,
    first: () => GetListAudit(visit.shopId),
    isServed: true,
    sent: (all) => all.map((line) => ({ ...line, upload: 1 })),
  });
  const report = useVisitReport<Lines>({
    isSent: lines && !!lines[0] && isSent(lines[0]),
    closedBy: ['lock', 'otherDay'],
    read: () => lines ?? [],
    checks,
    send: () => UploadTaskList(toldByToast),
  });
  const answer = (lineIndex: number, change: Partial<AuditLine>) =>
    edit((all) => all.map((line, index) => (index === lineIndex ? { ...line, ...change } : line)));
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={report.menu.menuNameVN || 'Báo cáo khảo sát'}
      isLoading={!lines && !hasFailed}
      onRetry={hasFailed ? load : undefined}
    >
      <FormScroll contentContainerStyle={[styles.lines, { paddingBottom: height / 2 }]}>
        {lines?.map((line, index) => {
          const question = questionOf(line, index);
          return (
            question && (
              <QuestionInput
                key={question.key}
                question={question}
                isOpen={!report.isSent && !report.busy}
                onChange={(change) => answer(index, change)}
              />
            )
          );
        })}
      </FormScroll>
    </ReportPage>
  );
}

const styles = StyleSheet.create({ lines: { gap: space.l, padding: space.l } });
