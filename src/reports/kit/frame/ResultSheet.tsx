import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { useBusy } from '@/core/view/useBusy';
import { photosWritten } from '@/storage/photos/photoChanges';
import { space } from '@/Themes/tokens';
import { type ResultLine, ResultLines } from './ResultLines';
import type { VisitReport } from './useVisitReport';

interface Note {
  title: string;
  placeholder: string;
  text: string;
  onChange: (text: string) => void;
}

interface Result {
  title: string;
  lines: readonly ResultLine[];
  /** The report's own note, which can be edited in the sheet. */
  note?: Note;
}

/**
 * The header button of a report that shows its results before it is sent. The user sends it from the sheet that opens.
 */
export function useResultSheet(report: VisitReport, load: () => Promise<Result>) {
  const [, run] = useBusy();
  const open = async () => {
    // Photos that were taken just now must be counted too.
    await photosWritten(report.visit);
    const isWanted = await showResult({ ...(await load()), isOpen: report.isOpen });
    if (isWanted) await report.submit();
  };
  const isClosed = report.isClosed;
  return { iconRight: isClosed ? 'poll' : 'cloud-upload-alt', rightFunc: () => void run(open) };
}

function ResultSheet({ payload, close }: SheetProps<Result & { isOpen: boolean }, boolean>) {
  const { title, lines, note, isOpen } = payload;
  return (
    <View style={styles.sheet}>
      <SheetTitle>{title}</SheetTitle>
      {note && <NoteField {...note} isOpen={isOpen} />}
      <ScrollView>
        <ResultLines lines={lines} />
      </ScrollView>
      <View style={styles.buttons}>
        {isOpen && (
          <Button icon="cloud-upload-alt" title="Gửi báo cáo" onPress={() => close(true)} style={styles.button} />
        )}
        <Button kind="quiet" title="Đóng" onPress={() => close()} style={styles.button} />
      </View>
    </View>
  );
}

const showResult = registerSheet('reportResult', ResultSheet);

function NoteField({ isOpen, onChange, ...note }: Note & { isOpen: boolean }) {
  const [text, setText] = useState(note.text);
  const write = (next: string) => {
    setText(next);
    onChange(next);
  };
  return (
    <FormGroup
      multiline
      numberOfLines={3}
      title={note.title}
      placeholder={note.placeholder}
      editable={isOpen}
      value={text}
      handleChangeForm={write}
    />
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, gap: space.s, paddingHorizontal: space.l, paddingBottom: space.l },
  buttons: { flexDirection: 'row', gap: space.m },
  button: { flex: 1 },
});
