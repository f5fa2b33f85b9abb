import { useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { useFaultMark } from '@/components/form/fault';
import { phrase } from '@/core/format/text';
import { useLoaded } from '@/core/view/useLoaded';
import { ChosenField } from '@/inputs/ChosenField';
import { GetByListCode } from '@/storage/queries/masterLists';
import type { ListNote } from '../rules/entries';
import { showNoteChoice } from './NoteChoice';
import { type ProductRow, useRowForm } from './rowForm';

export interface ProductNote extends ListNote {
  /** "selectText": chosen from a list of the server. */
  typeValue?: string;
  listCode?: string;
}

interface Props {
  row: ProductRow;
  notes: readonly ProductNote[];
}

/** The notes that a report asks for on a product. */
export const ProductNotes = ({ row, notes }: Props) =>
  notes.map((note) => {
    const Note = note.typeValue === 'selectText' ? ChosenNote : TypedNote;
    return <Note key={note.noteType} row={row} note={note} />;
  });

interface NoteProps {
  row: ProductRow;
  note: ProductNote;
}

function useNote({ row, note: { noteType } }: NoteProps) {
  const { onChange, canEdit } = useRowForm();
  const text = (row as object as Record<string, string | null>)[noteType] ?? '';
  return { text, isOpen: canEdit(row), write: (next: string) => onChange(row, { [noteType]: next || null }) };
}

function TypedNote(props: NoteProps) {
  const { text, isOpen, write } = useNote(props);
  const { noteType, name } = props.note;
  return (
    <FormGroup
      multiline
      name={noteType}
      title={name}
      label={phrase`${name} ${props.row.productName}`}
      placeholder="Nhập ghi chú..."
      editable={isOpen}
      value={text}
      handleChangeForm={write}
    />
  );
}

function ChosenNote(props: NoteProps) {
  const { text, isOpen, write } = useNote(props);
  const { name, noteType, listCode = '' } = props.note;
  const box = useRef<ViewInstance>(null);
  const fault = useFaultMark(noteType, box);
  const { data: options = [] } = useLoaded(() => GetByListCode(listCode), listCode);
  return (
    <View ref={box} style={fault.edge}>
      <ChosenField
        label={phrase`${name} ${props.row.productName}`}
        text={text}
        hint={name}
        isOpen={isOpen}
        onPress={() => {
          fault.end();
          void showNoteChoice({ title: name, options, text, write });
        }}
      />
    </View>
  );
}
