import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace } from '@/components/form/fault';
import { SheetHead } from '@/components/sheets/SheetHead';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { useSheetEntries } from '@/components/sheets/useSheetEntries';
import { Button } from '@/components/view/Button';
import { Labelled } from '@/inputs/Labelled';
import { space } from '@/Themes/tokens';
import { IssuePhotos } from './IssuePhotos';
import { IssueTypes } from './IssueTypes';
import { whileWriting } from './useIssueEntry';
import { draftOf, type IssueToWrite, useStoreIssueForm } from './useStoreIssueForm';

const texts = [
  { name: 'noteIssue', placeholder: 'Vấn đề của bạn là gì?' },
  { name: 'noteSolution', placeholder: 'Đề xuất giải pháp xử lí' },
] as const;

/** The form for a new issue, or for changes to an existing one. */
export function ViewCreateIssue({ payload, ...sheet }: SheetProps<IssueToWrite>) {
  const { width, height } = useWindowDimensions();
  const form = useStoreIssueForm(payload, sheet.close);
  const { entry, edit, photos, busy, isAdding } = form;
  const { types } = payload;
  const leave = useSheetEntries({ ...sheet, hasEntries: form.isFilled, busy });
  // Exact thirds add up to more than the line on some phones.
  const side = Math.floor((width - 2 * space.l - 2 * space.xs) / 3);
  return (
    <View style={types ? { height: height * 0.6 } : styles.whole}>
      <SheetHead title="Tạo vấn đề" onBack={leave} busy={busy}>
        <Button title={form.verb} busy={busy} disabled={isAdding} onPress={form.send} style={styles.send} />
      </SheetHead>
      {entry && (
        <FaultPlace value={form.fault}>
          <FormScroll contentContainerStyle={styles.form} pointerEvents={busy ? 'none' : 'auto'}>
            {texts.map(({ name, placeholder }) => (
              <FormGroup
                key={name}
                editable
                multiline
                selectTextOnFocus
                name={name}
                placeholder={placeholder}
                value={entry[name]}
                handleChangeForm={(text) => edit({ [name]: text })}
              />
            ))}
            <Labelled name="photos" answer={photos.length}>
              <View style={styles.sources}>
                <Button
                  kind="quiet"
                  icon="image"
                  title="Ảnh"
                  onPress={() => form.add('library')}
                  style={styles.source}
                />
                <Button
                  kind="quiet"
                  icon="camera"
                  title="Camera"
                  onPress={() => form.add('camera')}
                  style={styles.source}
                />
              </View>
            </Labelled>
            {!!types?.length && (
              <IssueTypes types={types} chosen={entry.types} onChange={(chosen) => edit({ types: chosen })} />
            )}
            <IssuePhotos
              photos={photos}
              size={{ width: side, height: side }}
              isLine={!!types}
              onRemove={(photo) => form.remove(photo)}
            />
          </FormScroll>
        </FaultPlace>
      )}
    </View>
  );
}

const show = registerSheet('issueForm', ViewCreateIssue);

export function writeIssue(issue: IssueToWrite) {
  const isWhole = !issue.types;
  return whileWriting(draftOf(issue), issue, () => show(issue, { full: isWhole, locked: isWhole }));
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  send: { marginRight: space.m },
  form: { gap: space.m, padding: space.l },
  sources: { flexDirection: 'row', gap: space.m },
  source: { flex: 1 },
});
