import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import { EmptyState } from '@/components/view/EmptyState';
import { agrees, type Check, type Checks } from '@/core/checks/checks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { alertWarning } from '@/core/overlay/dialogs';
import { AppText } from '@/core/view/AppText';
import { Questions } from '@/inputs/Questions';
import { font, space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { inputsOf } from './inputs';
import { PageStrip } from './PageStrip';
import { goBack, goOn, goTo, hasNext, mayLeave, type OpenForm, otherIsMissing, questionOf, visited } from './path';
import { type FormParams, useAdhocForm } from './useAdhocForm';

const noOther = 'Vui lòng điền thông tin khác!';

interface Facts {
  form: OpenForm | undefined;
  show: (questionId: number) => void;
}

/**
 * Each question on the path must be complete, and the path must lead to the end of the form. Otherwise, shows the
 * question where something is missing.
 */
const isComplete: Check<Facts> = ({ form, show }) => {
  if (!form) return {};
  const way = visited(form);
  const open = way.find((question) => !mayLeave(question) || otherIsMissing(question));
  const last = way.at(-1);
  if (!open && last && !hasNext(goTo(form, last.questionId))) return;
  const at = open ?? last;
  const text = open && otherIsMissing(open) ? noOther : 'Bạn chưa hoàn thành khảo sát';
  return { text, title: 'Chú ý', next: () => at && show(at.questionId) };
};

const checks: Checks<Facts> = [isComplete, agrees('Thông Báo', 'Bạn có chắc chắn muốn gửi báo cáo?', 'Có', 'Không')];

/** A form of the application, shown question by question. Each answer can decide which one follows. */
export function AdhocDetail({ navigation, route: { params } }: ScreenProps<FormParams>) {
  const { form, change, walk, photosFor, waiting, sendPhotos, submit } = useAdhocForm(params);
  const show = (questionId: number) => walk((now) => goTo(now, questionId));
  const report = useVisitReport<Facts>({
    isSent: form && !!form.isSent,
    closedBy: [],
    read: () => ({ form, show }),
    checks,
    send: submit,
  });

  // If a manager asks for the report again, a sent form stays closed. Only the list of forms can offer it again.
  const isSent = !!form?.isSent;
  const isOpen = report.isOpen && !isSent;
  const question = form && questionOf(form, form.current);
  const next = () => (question && otherIsMissing(question) ? alertWarning(noOther) : walk(goOn));
  return (
    <ReportPage navigation={navigation} report={{ ...report, isClosed: isSent }} title={params.title} isLoading={!form}>
      {form && question ? (
        <>
          <FormScroll contentContainerStyle={styles.page}>
            <PageStrip form={form} onPage={show} />
            {isSent && waiting > 0 && (
              <Button icon="redo" title={`Gửi lại hình (${waiting})`} onPress={() => sendPhotos('Đã gửi hình ảnh')} />
            )}
            <Card key={question.questionId} style={styles.question}>
              <AppText role="heading" style={styles.text}>
                {question.questionName}
              </AppText>
              <Questions questions={inputsOf(question, photosFor(question))} isOpen={isOpen} onChange={change} />
            </Card>
          </FormScroll>
          <View style={styles.steps}>
            <Button
              kind="quiet"
              icon="chevron-left"
              title="Câu trước"
              disabled={question.prevStepId === undefined}
              onPress={() => walk(goBack)}
              style={styles.step}
            />
            {hasNext(form) || isSent ? (
              <Button
                title="Câu tiếp"
                disabled={!hasNext(form) || !(isSent || mayLeave(question))}
                onPress={next}
                style={styles.step}
              />
            ) : (
              <Button title="Gửi khảo sát" disabled={!isOpen} onPress={report.submit} style={styles.step} />
            )}
          </View>
        </>
      ) : (
        <EmptyState text="Không có dữ liệu" />
      )}
    </ReportPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.l, padding: space.l },
  question: { gap: space.m },
  text: { fontSize: font.title, fontWeight: '700' },
  steps: { flexDirection: 'row', gap: space.m, padding: space.l },
  step: { flex: 1 },
});
