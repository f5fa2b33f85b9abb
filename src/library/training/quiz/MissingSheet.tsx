import { ScrollView, StyleSheet } from 'react-native';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { ExamAnswerRow } from '@/storage/library/exam';
import { font, space } from '@/Themes/tokens';

type Questions = readonly ExamAnswerRow[];

function MissingSheet({ payload, close }: SheetProps<Questions>) {
  const { danger, light } = useColors();
  return (
    <>
      <AppText role="heading" style={[styles.title, { color: readable(danger, light) }]}>
        Bạn chưa trả lời hết các câu hỏi
      </AppText>
      <ScrollView contentContainerStyle={styles.questions}>
        {payload.map(({ questionId, questionName }) => (
          <AppText key={questionId}>{questionName}</AppText>
        ))}
      </ScrollView>
      <Button title="Đã hiểu" onPress={() => close()} style={styles.button} />
    </>
  );
}

/** Shows the questions without an answer. Resolves when the sheet is closed. */
export const showUnanswered = registerSheet('sheetError', MissingSheet);

const styles = StyleSheet.create({
  title: { fontSize: font.title, fontWeight: '700', textAlign: 'center', paddingHorizontal: space.l },
  questions: { gap: space.m, padding: space.l },
  button: { marginHorizontal: space.l, marginBottom: space.m },
});
