import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { ButtonAction } from '@/components/form/ButtonAction';
import { FormGroup } from '@/components/form/FormGroup';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { useSheetEntries } from '@/components/sheets/useSheetEntries';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { IssuePhotos } from './IssuePhotos';
import { notesOf } from './issue';
import { NoteRow } from './NoteRow';
import { whileWriting } from './useIssueEntry';
import { draftOfNote, type IssueToFollow, useNotes } from './useNotes';

/** The notes on an issue, which may change its state, and the answers to them. */
export function ViewIssueNotes({ payload, ...sheet }: SheetProps<IssueToFollow>) {
  const { accent } = useColors();
  const writing = useNotes(payload);
  const { issue, entry, answered, edit, photos, add, remove, isAdding, busy, send } = writing;
  const { statuses } = payload;
  useSheetEntries({ ...sheet, hasEntries: writing.isFilled, busy });
  const notes = notesOf(issue);
  const list = useRef<ScrollViewInstance>(null);
  const seen = useRef(0);
  /** Scrolls to the end, where a new note is. */
  const showNewNote = () => {
    if (notes.length > seen.current) list.current?.scrollToEnd({ animated: seen.current > 0 });
    seen.current = notes.length;
  };
  return (
    <>
      <SheetTitle>Thông tin theo dõi</SheetTitle>
      <ScrollView
        ref={list}
        onContentSizeChange={showNewNote}
        keyboardShouldPersistTaps="handled"
        style={styles.notes}
        contentContainerStyle={styles.list}
      >
        {notes
          .filter(({ status }) => status === 1)
          .map((note) => (
            <NoteRow
              key={note.guiid}
              note={note}
              status={statuses.find(({ id }) => id === note.noteStatus)?.nameVN ?? ''}
              onAnswer={() => edit({ answered: note.guiid })}
            />
          ))}
      </ScrollView>
      {entry && (
        <View pointerEvents={busy ? 'none' : 'auto'} style={styles.entry}>
          {answered ? (
            <Button
              kind="quiet"
              icon="times"
              title={`Phản hồi ${answered.employeeName ?? ''}`}
              onPress={() => edit({ answered: undefined })}
            />
          ) : (
            <View style={styles.statuses}>
              <ChipBar
                chips={statuses.map(({ id, nameVN }) => ({ id, name: nameVN }))}
                chosen={entry.status === undefined ? [] : [entry.status]}
                onPress={({ id }) => edit({ status: id })}
              />
            </View>
          )}
          <FormGroup
            editable
            multiline
            placeholder="Thông tin cập nhật mới"
            value={entry.noteContent}
            handleChangeForm={(text) => edit({ noteContent: text })}
          />
          <IssuePhotos
            photos={photos}
            size={styles.photo}
            isLine
            onRemove={(photo) => void remove(photos.filter(({ id }) => id === photo.id))}
          />
          <View style={styles.actions}>
            <ButtonAction iconName="camera" iconColor={accent} onPress={() => void add('camera')} />
            <ButtonAction iconName="attach" iconColor={accent} onPress={() => void add('library')} />
            <Button icon="paper-plane" title="Gửi" busy={busy} disabled={isAdding} onPress={send} style={styles.send} />
          </View>
        </View>
      )}
    </>
  );
}

const show = registerSheet('issueNotes', ViewIssueNotes);

export const showNotes = (following: IssueToFollow) =>
  whileWriting(draftOfNote(following.issue), following, () => show(following));

const styles = StyleSheet.create({
  notes: { flexGrow: 0, flexShrink: 1 },
  list: { gap: space.m, paddingHorizontal: space.l, paddingBottom: space.m },
  entry: { gap: space.s, paddingHorizontal: space.l, paddingBottom: space.l },
  // The chip bar has its own padding at the sides.
  statuses: { marginHorizontal: -space.l },
  photo: { width: 88, height: 88 },
  actions: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  send: { flex: 1 },
});
