/*
 * Lets the user pick a note from a list of options or type one, and passes the result to the
 * caller through `write`. Typing reports each change at once, so there is no separate save step;
 * picking a listed option reports it and closes the sheet.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Pill } from '@/components/chips/Pill';
import { FormGroup } from '@/components/form/FormGroup';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import type { ListRow } from '@/storage/queries/masterLists';
import { space } from '@/Themes/tokens';

interface Choice {
  title: string;
  options: readonly ListRow[];
  text: string;
  write: (text: string) => void;
}

/** The id of the option that lets the user type a note of their own. */
const ownAnswer = 100;

/** A note that the user chooses from a list or types. */
function NoteChoice({ payload: { title, options, write, ...payload }, close }: SheetProps<Choice>) {
  const [text, setText] = useState(payload.text);
  // The field is open at first, even when `text` equals one of the options.
  const [isOwn, setOwn] = useState(true);
  const change = (next: string) => {
    setText(next);
    write(next);
  };
  // The own-answer option toggles the field and empties the note in both directions, leaving the
  // sheet open.
  const press = ({ id, name }: ListRow) => {
    if (id === ownAnswer) {
      change('');
      return setOwn(!isOwn);
    }
    // Pressing the option that is already chosen clears the note: with "A" as the text, "A" writes
    // an empty note and "B" writes "B".
    write(name === text ? '' : (name ?? ''));
    close();
  };
  // With `handled`, a tap on an option works while the keyboard is up instead of only dismissing
  // it.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.sheet}>
      <SheetTitle>{title}</SheetTitle>
      <View style={styles.options}>
        {options.map((option) => (
          <Pill
            key={option.id}
            text={option.name}
            chosen={option.id === ownAnswer ? isOwn : option.name === text}
            onPress={() => press(option)}
          />
        ))}
      </View>
      {isOwn && <FormGroup editable multiline placeholder="Nhập ghi chú..." value={text} handleChangeForm={change} />}
    </ScrollView>
  );
}

export const showNoteChoice = registerSheet('productNote', NoteChoice);

const styles = StyleSheet.create({
  sheet: { gap: space.m, paddingHorizontal: space.l, paddingBottom: space.l },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
});
