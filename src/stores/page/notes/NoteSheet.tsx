import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { registerSheet, type SheetProps, showSheet } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { ToastError } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, radius, space, touch } from '@/Themes/tokens';
import { type Answer, type Fault, isWritten, type NoteKind, type Option } from './noteRules';

interface Question {
  kind: NoteKind;
  title: string;
  options: readonly Option[];
  faultOf: (answer: Answer) => Fault | undefined;
  /** The sheet closes once this has ended, and stays with what was written when it answers false. */
  onAnswer: (answer: Answer) => unknown;
}

/** A reason from a list, in the user's own words, or both. */
function NoteSheet({ payload, close }: SheetProps<Question>) {
  const { kind, title, options, faultOf, onAnswer } = payload;
  const { height } = useWindowDimensions();
  const { accent } = useColors();
  const [answer, setAnswer] = useState<Answer>({ text: null, extra: '' });
  const field = isWritten(kind, answer) ? 'text' : 'extra';

  const confirm = async () => {
    const fault = faultOf(answer);
    if (fault) return ToastError(...fault, 'top');
    if ((await onAnswer(answer)) !== false) close();
  };
  return (
    <View style={[styles.sheet, { maxHeight: height * 0.6 }]}>
      <AppText role="heading" style={[styles.title, { color: accent }]}>
        {title}
      </AppText>
      {options.length > 0 && (
        <ScrollView style={styles.list} contentContainerStyle={styles.options} keyboardShouldPersistTaps="handled">
          {options.map((option) => (
            <Chip
              key={option.code}
              name={option.name}
              chosen={option === answer.option}
              onPress={() => setAnswer({ ...answer, option, text: null })}
            />
          ))}
        </ScrollView>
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
        onClearTextAndroid={(text) => setAnswer({ ...answer, [field]: text })}
      />
      <View style={styles.buttons}>
        <Button title="Huỷ" kind="quiet" onPress={() => close()} style={styles.button} />
        <Button title="Xác nhận" onPress={confirm} style={styles.button} />
      </View>
    </View>
  );
}

registerSheet('visitNote', NoteSheet);
export const showNoteSheet = (question: Question) => void showSheet('visitNote', question);

interface ChipProps {
  name: string | null;
  chosen: boolean;
  onPress: () => void;
}

function Chip({ name, chosen, onPress }: ChipProps) {
  const { primary, white, surface } = useColors();
  return (
    <Pressable
      role="radio"
      aria-checked={chosen}
      onPress={onPress}
      style={({ pressed }) => [
        styles.chip,
        { backgroundColor: chosen ? primary : surface },
        pressed && { opacity: 0.6 },
      ]}
    >
      <AppText style={[styles.name, chosen && { color: white }]}>{name}</AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: space.m, paddingHorizontal: space.l, paddingBottom: space.l },
  title: { fontSize: 16, fontWeight: '700', textAlign: 'center' },
  list: { flexGrow: 0, flexShrink: 1 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  chip: { minHeight: touch, justifyContent: 'center', paddingHorizontal: space.l, borderRadius: radius.round },
  name: { fontSize: font.small, fontWeight: '600' },
  buttons: { flexDirection: 'row', gap: space.m },
  button: { flex: 1 },
});
