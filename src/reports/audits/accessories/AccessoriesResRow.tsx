import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { Icon } from '@/components/icon/Icon';
import { GmailStyleSwipeableRow } from '@/components/swipe/GmailStyleSwipeableRow';
import { Card } from '@/components/view/Card';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { QuestionInput } from '@/inputs/QuestionInput';
import type { ProfileAnswer } from '@/storage/audits/accessories/answers';
import { space } from '@/Themes/tokens';
import { isShortNote } from '../../kit/rules/entries';
import type { Choices } from './choices';
import { questionOf } from './questions';
import { changeFault, NOTE, SHORT } from './rules';

interface Props {
  /** The answers of a type, the unsent ones first. */
  answers: readonly ProfileAnswer[];
  choices: Choices;
  canEdit: (answer: ProfileAnswer) => boolean;
  onChange: (answer: ProfileAnswer, values: Partial<ProfileAnswer>) => void;
  onNote: (answer: ProfileAnswer, note: string) => void;
  onDelete: (answer: ProfileAnswer) => void;
}

/** The saved answers of a type. A wrong one stays in its field, but prevents the send. */
export function AccessoriesResRow({ answers, choices, canEdit, onChange, onNote, onDelete }: Props) {
  const { accent } = useColors();
  const [first] = answers;
  if (!first) return null;
  return (
    <View style={styles.row}>
      <GmailStyleSwipeableRow deleteItem={() => onDelete(first)} enableRight={!canEdit(first)}>
        <Card style={styles.card}>
          <View style={styles.heading}>
            <Icon name="tags" size={16} color={accent} />
            <AppText
              role="heading"
              style={styles.type}
            >{phrase`${first.categoryName} - ${first.categoryType}`}</AppText>
          </View>
          {answers.map((answer) => {
            const question = questionOf(answer, {
              key: String(answer.itemId),
              choices,
              write: (values) => values,
              fault: canEdit(answer) ? changeFault(answer) : undefined,
            });
            return (
              question && (
                <QuestionInput
                  key={question.key}
                  question={question}
                  isOpen={canEdit(answer)}
                  onChange={(values) => onChange(answer, values)}
                />
              )
            );
          })}
          <FormGroup
            name="note"
            title={NOTE}
            placeholder="Nhập ghi chú"
            multiline
            numberOfLines={3}
            useClearAndroid={false}
            editable={canEdit(first)}
            value={first.note ?? ''}
            handleChangeForm={(note) => onNote(first, note)}
            isWarning={isShortNote(first.note ?? '')}
            titleWarning={SHORT}
          />
        </Card>
      </GmailStyleSwipeableRow>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: space.l, marginTop: space.l },
  card: { gap: space.m },
  heading: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  type: { flex: 1, fontWeight: '700' },
});
