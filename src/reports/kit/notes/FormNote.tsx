import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';

interface NoteOfForm {
  text: string | null | undefined;
  placeholder?: string;
  /** Ready-made notes to choose from. */
  choices?: readonly string[];
  isOpen?: boolean;
  /** The button's title. */
  confirm?: string;
  onChange?: (text: string) => void;
  /** Adds a button to confirm the note. The sheet stays open if this returns false. */
  onConfirm?: (text: string) => unknown;
}

/** A note of a report, or of a part of it. */
function FormNote({ payload, close }: SheetProps<NoteOfForm>) {
  const { placeholder = 'Nhập ghi chú', choices = [], isOpen = true, confirm = 'Xác nhận' } = payload;
  const { onChange, onConfirm } = payload;
  const [text, setText] = useState(payload.text ?? '');
  const write = (next: string) => {
    setText(next);
    onChange?.(next);
  };
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.sheet}>
      <SheetTitle>Ghi chú</SheetTitle>
      {choices.map((choice) => (
        <Button
          key={choice}
          title={choice}
          chosen={choice === text}
          onPress={() => {
            write(choice);
            close();
          }}
        />
      ))}
      <FormGroup
        multiline
        numberOfLines={3}
        iconName="comment-alt"
        placeholder={placeholder}
        editable={isOpen}
        value={text}
        handleChangeForm={write}
      />
      {isOpen && onConfirm && (
        <Button title={confirm} onPress={async () => (await onConfirm(text)) !== false && close()} />
      )}
    </ScrollView>
  );
}

export const showFormNote = registerSheet('formNote', FormNote);

const styles = StyleSheet.create({ sheet: { gap: space.m, paddingHorizontal: space.l, paddingBottom: space.l } });
