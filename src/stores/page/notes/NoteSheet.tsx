import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Pill } from '@/components/chips/Pill';
import { FormGroup } from '@/components/form/FormGroup';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { LongScroll } from '@/components/view/LongScroll';
import { type Check, runChecks } from '@/core/checks/checks';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import { type Answer, isWritten, type NoteKind, type Option } from './noteRules';

interface Question {
  kind: NoteKind;
  title: string;
  options: readonly Option[];
  check: Check<Answer>;
  /** Called with the confirmed answer. Then the sheet closes, unless the callback returns false. */
  onAnswer: (answer: Answer) => unknown;
}

/** A reason from a list, in the user's own words, or both. */
function NoteSheet({ payload, close }: SheetProps<Question>) {
  const { kind, title, options, check, onAnswer } = payload;
  const { height } = useWindowDimensions();
  const { accent } = useColors();
  const [answer, setAnswer] = useState<Answer>({ text: null, extra: '' });
  const [isWriting, setWriting] = useState(false);
  const field = isWritten(kind, answer) ? 'text' : 'extra';

  const confirm = async () => {
    if ((await runChecks([check], answer)) && (await onAnswer(answer)) !== false) close();
  };
  return (
    // The limited height leaves room for messages of the page above the sheet.
    <View style={[styles.sheet, { maxHeight: height * 0.8 }]}>
      <LongScroll keepsEnd={isWriting}>
        <AppText role="heading" style={[styles.title, { color: accent }]}>
          {title}
        </AppText>
        {options.length > 0 && (
          <View style={styles.options}>
            {options.map((option) => (
              <Pill
                key={option.code}
                text={option.name}
                chosen={option === answer.option}
                onPress={() => setAnswer({ ...answer, option, text: null })}
                style={styles.option}
              />
            ))}
          </View>
        )}
        <FormGroup
          key={field}
          editable
          multiline
          numberOfLines={3}
          selectTextOnFocus
          iconName="comment-alt"
          placeholder={options.length && field === 'text' ? 'Nhập lý do ở đây' : 'Nhập ghi chú ở đây'}
          value={answer[field]}
          handleChangeForm={(text) => setAnswer({ ...answer, [field]: text })}
          onFocus={() => setWriting(true)}
          onEndEditing={() => setWriting(false)}
        />
      </LongScroll>
      <View style={styles.buttons}>
        <Button title="Huỷ" kind="quiet" onPress={() => close()} style={styles.button} />
        <Button title="Xác nhận" onPress={confirm} style={styles.button} />
      </View>
    </View>
  );
}

export const showNoteSheet = registerSheet('visitNote', NoteSheet);

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, gap: space.m, paddingHorizontal: space.l, paddingBottom: space.l },
  title: { fontSize: 16, fontWeight: '700', textAlign: 'center' },
  options: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.s },
  option: { maxWidth: '100%' },
  buttons: { flexDirection: 'row', gap: space.m },
  button: { flex: 1 },
});
