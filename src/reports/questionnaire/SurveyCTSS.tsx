/*
 * Runs a questionnaire one group at a time, with a last tab for the history of the shop. The
 * loaded items, the tab in view, its answers and the id of this answering live in one state
 * object, so they are replaced together. Choosing a tab or finishing a send builds that object
 * anew through `show`, and editing replaces only the answers. After an accepted send the items are
 * loaded again and the first group comes into view.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { Tabs } from '@/components/tabs/Tabs';
import { Card } from '@/components/view/Card';
import { EmptyState } from '@/components/view/EmptyState';
import { agrees, type Check, type Checks, online } from '@/core/checks/checks';
import { groupedBy, removeDuplicate } from '@/core/format/lists';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppText } from '@/core/view/AppText';
import { useUnsaved } from '@/core/view/unsaved';
import { useLoaded } from '@/core/view/useLoaded';
import { uuid } from '@/platform/uuid';
import { sendReport } from '@/storage/send/sendReport';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../frame/ReportPage';
import { useVisitReport } from '../frame/useVisitReport';
import { Questions } from '../inputs/Questions';
import { HistoryPanel } from './HistoryPanel';
import { loadItems, way } from './requests';
import { type Answer, answersOf, detailsOf, inputsOf, isComplete, isGiven, type SurveyItem } from './survey';

/**
 * Both key and title of the history tab; `renderPage` tells that tab from the groups by this key.
 */
const results = 'Kết quả';

/** The group in view; only that can be sent. */
interface Shown {
  items: SurveyItem[];
  index: number;
  answers: Answer[];
  /** Of this answering. */
  guiId: string;
}

/**
 * One item stands for each group, and its place is the index of the group's tab.
 */
const groupsOf = (items: readonly SurveyItem[]) => removeDuplicate(items, 'groupName');
/**
 * Starts the group afresh: earlier answers are dropped and a new `guiId` is made. The history tab
 * lies one past the last group, so it has no group name.
 */
const show = (items: SurveyItem[], index: number): Shown => ({
  items,
  index,
  answers: answersOf(items, groupsOf(items)[index]?.groupName),
  guiId: uuid(),
});

/**
 * Having no answers passes only when there are no items either; the last check then says that
 * everything has been sent. With items but no answers, the user is told that the survey is not
 * complete.
 */
const isAnswered: Check<Shown> = ({ items, answers }) =>
  !(isComplete(answers) && (answers.length || !items.length)) && { text: 'Bạn chưa hoàn thành khảo sát', by: 'toast' };
/**
 * The order matters: the user is asked to confirm only once the answers are complete, and the
 * connection is tested after that.
 */
const checks: Checks<Shown> = [
  isAnswered,
  agrees('Chú ý', 'Sau khi gửi dữ liệu sẽ không thể điều chỉnh, Bạn có chắc chắn không ?'),
  online('toast'),
  ({ answers }) => !answers.length && { text: 'Đã gửi hết dữ liệu', by: 'toast' },
];

/** A questionnaire of the server, answered and sent group by group. */
export function SurveyCTSS({ navigation }: ScreenProps) {
  const [shown, setShown] = useState<Shown>();
  const { hasFailed, reload } = useLoaded(async () => {
    const items = await loadItems();
    // A load without a result leaves the state as it was.
    if (items) setShown(show(items, 0));
    return items;
  });
  const { items = [], index = 0, answers = [] } = shown ?? {};
  // Counts as unsaved from the first answer given in the group in view.
  useUnsaved(answers.some(isGiven));

  // `isSent` is undefined until the items are there and false from then on, so sending one group
  // does not close the report for the next.
  const report = useVisitReport<Shown>({
    isSent: shown && false,
    closedBy: [],
    read: () => shown ?? show([], 0),
    checks,
    send: async ({ items, answers, guiId }, { visit }) => {
      const requestId = groupsOf(items).at(-1)?.requestId ?? 0;
      const data = detailsOf(answers, requestId, guiId);
      const { accepted } = await sendReport(way, visit, () => ({ data, photos: [] }));
      // When the send is not accepted, the answers stay in place for another try.
      if (!accepted) return;
      // Emptied before loading again, so the answers just sent no longer count as unsaved. If the
      // load then fails, the empty list also lets the page offer a retry.
      setShown(show([], 0));
      await reload();
    },
  });

  const tabs = groupsOf(items).map(({ groupName }) => ({ key: groupName, title: groupName }));
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={report.menu.menuName || 'Report VANTORA'}
      isLoading={!shown && !hasFailed}
      onRetry={hasFailed && !items.length ? reload : undefined}
    >
      {tabs.length ? (
        <Tabs
          tabs={[...tabs, { key: results, title: results }]}
          index={index}
          onIndex={(next) => setShown(show(items, next))}
          renderPage={({ key }) =>
            key === results ? (
              <HistoryPanel shopId={report.visit.shopId} />
            ) : (
              <GroupForm
                answers={answers}
                isOpen={report.isOpen}
                onChange={(next) => shown && setShown({ ...shown, answers: next })}
              />
            )
          }
        />
      ) : (
        <EmptyState text="Không có dữ liệu" />
      )}
    </ReportPage>
  );
}

interface GroupProps {
  answers: Answer[];
  isOpen: boolean;
  /**
   * Takes the answers of the whole group, as they replace the earlier ones.
   */
  onChange: (answers: Answer[]) => void;
}

/**
 * Makes one card for each question name. `inputsOf` gets all answers beside the card's own, since
 * a change in one card must hand back the complete list.
 */
function GroupForm({ answers, isOpen, onChange }: GroupProps) {
  const { height } = useWindowDimensions();
  return (
    <FormScroll contentContainerStyle={[styles.questions, { paddingBottom: height / 2 }]}>
      {[...groupedBy(answers, 'questionName')].map(([name, own]) => (
        <Card key={name}>
          <AppText role="heading" style={styles.name}>
            {name}
          </AppText>
          <Questions questions={inputsOf(answers, own)} isOpen={isOpen} onChange={onChange} />
        </Card>
      ))}
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  questions: { gap: space.m, padding: space.l },
  name: { fontWeight: '700' },
});
