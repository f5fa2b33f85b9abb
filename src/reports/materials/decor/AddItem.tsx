/*
 * A sheet in which the sizes, name and photos of one entry are filled in. The entry is copied into
 * local state, and a change goes both to that state and to the caller's note, so the caller has
 * the draft before anything is saved. Pressing the main button runs the checks, then save, then
 * closes the sheet. The photos are not part of the entry: they are found through its guiId.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FaultPlace, useFault } from '@/components/form/fault';
import { NumberField } from '@/components/number/NumberField';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { runChecks } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import { useAppState } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { EvidenceStrip } from '@/photos/evidence/EvidenceStrip';
import { useEvidence } from '@/photos/evidence/useEvidence';
import { newPhoto, withSlashes } from '@/storage/photos/newPhoto';
import { font, space } from '@/Themes/tokens';
import { type DecorItem, type Entry, isSent, sizesOf } from './entries';
import { entryChecks, hasName } from './entryChecks';

/** An entry in the form. `place` is its index in the list of its item, 0 for a new one. */
export interface OpenEntry {
  item: DecorItem;
  place: number;
  entry: Entry;
}

/**
 * The caller supplies two ways back: note for drafts, which may be incomplete, and save for an
 * entry that has passed the checks.
 */
interface Payload extends OpenEntry {
  /** Called at every change. */
  note: (entry: Entry) => void;
  /**
   * Awaited before the sheet closes; what it returns is not looked at.
   */
  save: (entry: Entry) => unknown;
}

/** The sizes of a shelf or decoration, with a name if it has one, and photos. */
function AddItem({ payload: { item, place, note, save, ...payload }, close }: SheetProps<Payload>) {
  // The payload gives only the starting value. After that the sheet shows its own copy.
  const [entry, setEntry] = useState(payload.entry);
  const evidence = useEntryPhotos(entry);
  const [fault, showPlace] = useFault();
  // A sent entry can be opened to be looked at, but its fields, its main button and the adding of
  // photos are off.
  const isOpen = !isSent(entry);
  // The next entry is built once and given to both, so the draft that the caller holds equals what
  // is on the screen. Fields that are not edited, such as guiId, are carried along, which keeps
  // the photos linked.
  const edit = (values: Entry) => {
    const next = { ...entry, ...values };
    setEntry(next);
    note(next);
  };
  const rename = (newName: string) => edit({ newName });
  const sizes = sizesOf(entry);
  // Writes the whole list of values anew from the named sizes, so it gets one value for each name
  // even if there was none before. With the names Dài and Cao and no values, resize(1, 50) gives
  // [null, 50].
  const resize = (index: number, size: number | null) =>
    edit({ value: sizes.map((one, at) => (at === index ? size : one.size)) });
  // A failed check leaves the sheet open, with showPlace at hand to point to the field. If save
  // throws, close is not reached and the sheet stays with what was entered.
  const submit = async () => {
    if (!(await runChecks(entryChecks, { item, entry, photos: evidence.photos.length }, { showPlace }))) return;
    await save(entry);
    close();
  };
  // FaultPlace hands the fault to the fields below it. They are told apart by their names:
  // "newName", the name of a size, or "photos".
  return (
    <FaultPlace value={fault}>
      <View style={styles.sheet}>
        <SheetTitle>{item.itemName}</SheetTitle>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
          {hasName(item) && (
            <FormGroup
              multiline
              name="newName"
              placeholder={item.note ?? ''}
              editable={isOpen}
              value={entry.newName ?? ''}
              handleChangeForm={rename}
            />
          )}
          <View style={styles.sizes}>
            {sizes.map(({ name, size }, index) => (
              <View key={name} style={styles.size}>
                <AppText style={styles.label}>{name}</AppText>
                <NumberField
                  name={name}
                  label={name}
                  placeholder={phrase`(${item.unit})`}
                  editable={isOpen}
                  value={size}
                  onChange={(next) => resize(index, next)}
                />
              </View>
            ))}
          </View>
          <View style={styles.photos}>
            <EvidenceStrip
              title="Hình ảnh"
              name="photos"
              camera="tile"
              columns={5}
              photos={evidence.photos}
              evidence={isOpen ? evidence : undefined}
            />
          </View>
        </ScrollView>
        <View style={styles.buttons}>
          <Button title={place ? 'Sửa' : 'Thêm'} disabled={!isOpen} onPress={submit} style={styles.button} />
          <Button kind="quiet" title="Đóng" onPress={() => close()} style={styles.button} />
        </View>
      </View>
    </FaultPlace>
  );
}

export const enterDecor = registerSheet('decorEntry', AddItem);

/**
 * The same guid both filters the photos that are shown and is written on new ones, so a photo just
 * taken turns up in the entry for which it was taken.
 */
function useEntryPhotos({ guiId: guid }: Entry) {
  const shop = useAppState((state) => state.shopinfo) ?? {};
  const { shopId, workDate } = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  return useEvidence({
    filter: { guid, shopId, verification: false },
    newPhoto: () => newPhoto({ shop, day: workDate, reportId, photoType: 'DECOR_IMAGE', guid, pickedAs: withSlashes }),
    closesAfterCamera: true,
  });
}

/**
 * Three sizes of 28% and their gaps fit in a row and grow to fill it; a fourth would need 112% and
 * wraps.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1, gap: space.s, paddingBottom: space.l },
  fields: { gap: space.m, paddingHorizontal: space.l },
  sizes: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m },
  size: { flexGrow: 1, flexBasis: '28%', gap: 2 },
  label: { fontSize: font.small, textAlign: 'center' },
  photos: { marginHorizontal: -space.l },
  buttons: { flexDirection: 'row', gap: space.m, paddingHorizontal: space.l },
  button: { flex: 1 },
});
