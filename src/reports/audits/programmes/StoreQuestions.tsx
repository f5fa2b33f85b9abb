import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { Labelled } from '@/inputs/Labelled';
import { YesNoInput } from '@/inputs/YesNoInput';
import { space } from '@/Themes/tokens';
import { fieldOf, noteField } from './checks';
import type { AuditQuestion } from './questions';
import type { Audit } from './useAudit';

interface Props {
  audit: Audit;
  placeholder: string;
  onAnswer: (question: AuditQuestion, index: number, answer: boolean) => void;
}

/**
 * The programme's questions about the store. If the store does not display it as it should, the user also gives a
 * reason.
 */
export const StoreQuestions = ({ audit, placeholder, onAnswer }: Props) => (
  <View style={styles.questions}>
    {audit.questions.map((question, index) => {
      const answer = audit.answers[index] ?? null;
      return (
        <Labelled key={fieldOf(question)} name={fieldOf(question)} answer={answer} label={question.name}>
          <YesNoInput value={answer} isOpen={audit.isOpen} onAnswer={(given) => onAnswer(question, index, given)} />
        </Labelled>
      );
    })}
    {audit.note !== undefined && (
      <FormGroup
        name={noteField}
        multiline
        numberOfLines={3}
        placeholder={placeholder}
        editable={audit.isOpen}
        value={audit.note}
        handleChangeForm={audit.writeNote}
      />
    )}
  </View>
);

const styles = StyleSheet.create({ questions: { gap: space.s } });
