import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { useFaultMark } from '@/components/form/fault';
import { Icon } from '@/components/icon/Icon';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import type { ExamAnswerRow } from '@/storage/library/exam';
import { radius, space, touch } from '@/Themes/tokens';

interface Props {
  row: ExamAnswerRow;
  /** Shown above the answer; undefined for all but the first answer of the question. */
  question: string | null | undefined;
  /** Highlights the answer as a right one. */
  isRight: boolean;
  isOpen: boolean;
  onTick: (isTicked: boolean) => void;
}

export function AnswerRow({ row, question, isRight, isOpen, onTick }: Props) {
  const { accent, dark, primary } = useColors();
  const { fill, ink } = isRight ? filled(primary) : { fill: undefined, ink: dark };
  const isTicked = isOn(row.answer);
  const heading = useRef<ViewInstance>(null);
  const { edge } = useFaultMark('answer', heading);
  return (
    <View style={styles.row}>
      {question !== undefined && (
        <View ref={heading} style={[styles.question, edge]}>
          <AppText role="heading" style={{ fontWeight: '700' }}>
            {question}
          </AppText>
        </View>
      )}
      <Press
        role="checkbox"
        aria-checked={isTicked}
        disabled={!isOpen}
        onPress={() => onTick(!isTicked)}
        style={[styles.answer, { backgroundColor: fill }]}
      >
        <Icon type="ionicon" name={isTicked ? 'checkbox' : 'square-outline'} size={24} color={isRight ? ink : accent} />
        <AppText style={[styles.name, { color: ink }]}>{row.answerName}</AppText>
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: space.l },
  question: { marginTop: space.l, marginBottom: space.s },
  answer: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    marginBottom: space.xs,
    borderRadius: radius.s,
  },
  name: { flex: 1 },
});
