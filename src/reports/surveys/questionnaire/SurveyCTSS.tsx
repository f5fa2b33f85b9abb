import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { Tabs } from '@/components/tabs/Tabs';
import { Card } from '@/components/view/Card';
import { EmptyState } from '@/components/view/EmptyState';
import type { Check, Checks } from '@/core/checks/checks';
import { groupedBy, removeDuplicate } from '@/core/format/lists';
import { listIn, recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { Questions } from '@/inputs/Questions';
import { uuid } from '@/platform/uuid';
import { readDraft, removingDraft, writeDraft } from '@/storage/drafts/drafts';
import { useDraft } from '@/storage/drafts/useDraft';
import { sendReport } from '@/storage/send/sendReport';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { lastQuestion } from '../../kit/rules/usual';
import { HistoryPanel } from './HistoryPanel';
import { loadItems, way } from './requests';
import { type Answer, answersOf, detailsOf, givenIn, inputsOf, isComplete, type SurveyItem } from './survey';

const results = 'Kết quả';

/** All answers, and those of the group in view, which is sent alone. */
interface Facts {
  all: Answer[];
  answers: Answer[];
}

const groupsOf = (items: readonly SurveyItem[]) => removeDuplicate(items, 'groupName');

const isAnswered: Check<Facts> = ({ all, answers }) =>
  !(isComplete(answers) && (answers.length || !all.length)) && { text: 'Bạn chưa hoàn thành khảo sát', by: 'toast' };
const checks: Checks<Facts> = [
  isAnswered,
  ...lastQuestion,
  ({ answers }) => !answers.length && { text: 'Đã gửi hết dữ liệu', by: 'toast' },
];

/**
 * The id under which answers are sent. It stays the same until they are accepted, so that the server recognises a
 * second try.
 */
async function idOf(answering: string): Promise<string> {
  const { guiId = uuid() } = recordIn<{ guiId: string }>(await readDraft(answering)) ?? {};
  await writeDraft(answering, { guiId });
  return guiId;
}

/** A questionnaire of the server, answered and sent group by group. */
export function SurveyCTSS({ navigation }: ScreenProps) {
  const visit = useAppState((state) => state.workinfo);
  const draft = `SURVEYCTSS ${visit.shopId} ${visit.workDate}`;
  // Unsent answers stay when the user leaves the tab or the screen, and when the server once returns an empty list.
  const given = useDraft<Record<string, Answer | undefined>>(draft, {
    // Earlier builds saved a list.
    read: (json) => recordIn(json) ?? givenIn(listIn<Answer>(json) ?? []),
  });
  const { data: items, hasFailed, reload } = useLoaded(loadItems);
  const all = items && given.value && answersOf(items, Object.values(given.value));
  const [index, setIndex] = useState(0);
  const groupName = groupsOf(all ?? [])[index]?.groupName;
  const answers = all?.filter((answer) => answer.groupName === groupName) ?? [];

  const report = useVisitReport<Facts>({
    isSent: all && false,
    closedBy: [],
    read: () => ({ all: all ?? [], answers }),
    checks,
    send: async (_, { visit }) => {
      const requestId = groupsOf(all ?? []).at(-1)?.requestId ?? 0;
      const answering = `${draft} ${groupName}`;
      const { isAccepted } = await sendReport(way, visit, async () => ({
        data: detailsOf(answers, requestId, await idOf(answering)),
        photos: [],
        markSent: () => [...given.writing(givenIn(answersOf(answers))), ...removingDraft(answering)],
      }));
      if (!isAccepted) return;
      setIndex(0);
      await reload();
    },
  });

  const tabs = groupsOf(all ?? []).map(({ groupName }) => ({ key: groupName, title: groupName }));
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={report.menu.menuName || 'Report VANTORA'}
      isLoading={!all && !hasFailed}
      onRetry={hasFailed && !all ? reload : undefined}
    >
      {tabs.length ? (
        <Tabs
          tabs={[...tabs, { key: results, title: results }]}
          index={index}
          onIndex={setIndex}
          renderPage={({ key }) =>
            key === results ? (
              <HistoryPanel shopId={report.visit.shopId} />
            ) : (
              <GroupForm answers={answers} isOpen={report.isOpen} onChange={(own) => void given.write(givenIn(own))} />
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
  onChange: (answers: Answer[]) => void;
}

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
