import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaultPlace, isAbout, useOnFault } from '@/components/form/fault';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { Tabs } from '@/components/tabs/Tabs';
import { EmptyState } from '@/components/view/EmptyState';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { QuestionInput } from '@/inputs/QuestionInput';
import { faultIn } from '@/inputs/rules';
import { getTabDisplaySurvey, updateDisplaySurvey } from '@/storage/display/survey';
import type { Ids } from '@/storage/visitRows/ids';
import { font, radius, space } from '@/Themes/tokens';
import { useReportRows } from '../../kit/frame/useReportRows';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { isHidden, isText, questionOf, type SurveyRow, surveyRows } from './questions';

interface Props {
  report: VisitReport;
  programmes: Ids;
}

/** The questions of a survey by their groups. Each answer is saved at once. */
export function SurveyQuestions({ report, programmes }: Props) {
  const { visit } = report;
  const [index, setIndex] = useState(0);
  const { data: groups } = useLoaded(() => getTabDisplaySurvey(visit, programmes));
  const { rows, form } = useReportRows({
    report,
    load: () => surveyRows(visit, programmes),
    id: 'id',
    save: ({ id }, values) => updateDisplaySurvey({ id, ...values }),
  });

  useOnFault(use(FaultPlace), (fault) => {
    const row = rows?.find((one) => isAbout(fault, one, 'id'));
    if (row) setIndex(groups?.findIndex(({ groupId }) => groupId === row.groupId) ?? 0);
  });

  if (!rows || !groups) return <LoadingView isLoading title="Đang tải dữ liệu..." />;
  if (!groups.length) return <EmptyState text="Không có dữ liệu" />;
  const tabs = groups.map(({ groupId, groupName }) => {
    const own = rows.filter((row) => row.groupId === groupId && !isHidden(row));
    return { key: String(groupId), title: groupName ?? '', count: own.length, own };
  });
  return (
    <Tabs
      tabs={tabs}
      index={index}
      onIndex={setIndex}
      renderPage={({ own }) => (
        <GroupedList
          rows={own}
          id="id"
          extraData={form.canEdit}
          footer={<AppText style={styles.end}>Đã xem hết</AppText>}
          renderRow={(row) => (
            <Answer
              key={row.id}
              row={row}
              rows={rows}
              isOpen={form.canEdit()}
              onChange={(values) => form.onChange(row, values)}
            />
          )}
        />
      )}
    />
  );
}

interface AnswerProps {
  row: SurveyRow;
  /** All rows of the survey, because some of them are the options of a question. */
  rows: readonly SurveyRow[];
  isOpen: boolean;
  onChange: (values: Partial<SurveyRow>) => void;
}

function Answer({ row, rows, isOpen, onChange }: AnswerProps) {
  const { light, accent, surface } = useColors();
  const question = questionOf(row, rows);
  return (
    <>
      {row.isParent && (
        <AppText role="heading" style={[styles.heading, { color: accent, backgroundColor: surface }]}>
          {row.itemName}
        </AppText>
      )}
      {question && (
        <View style={[styles.question, { backgroundColor: light, borderColor: surface }]}>
          <QuestionInput question={question} isOpen={isOpen} onChange={onChange} />
          {question.isRequired && <Mark isDone={!faultIn(question)} />}
        </View>
      )}
      {isText(row) && <AppText style={styles.text}>{row.productName}</AppText>}
    </>
  );
}

/** Red until the required question is answered. */
function Mark({ isDone }: { isDone: boolean }) {
  const { success, danger } = useColors();
  return (
    <View
      role="img"
      aria-label={isDone ? 'Đã trả lời' : 'Chưa trả lời'}
      pointerEvents="none"
      style={[styles.mark, { backgroundColor: isDone ? success : danger }]}
    />
  );
}

const styles = StyleSheet.create({
  heading: { fontSize: font.small, fontWeight: '700', paddingHorizontal: space.l, paddingVertical: space.s },
  question: { padding: space.l, borderBottomWidth: 1 },
  text: { paddingHorizontal: space.l, paddingVertical: space.m, fontWeight: '600' },
  // Beside the question, whose field may fill the whole row.
  mark: {
    position: 'absolute',
    top: space.xl,
    right: space.l + space.m,
    width: 10,
    height: 10,
    borderRadius: radius.round,
  },
  end: { padding: space.l, paddingBottom: 180, textAlign: 'center' },
});
