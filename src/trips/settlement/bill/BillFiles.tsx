import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { FormGroup } from '@/components/form/FormGroup';
import { Button } from '@/components/view/Button';
import { openServerFile } from '@/core/files/viewer';
import { useBusy } from '@/core/view/useBusy';
import type { Selection } from '@/core/view/useSelection';
import { askForPhotos } from '@/photos/evidence/SourceSheet';
import { PhotoStrip } from '@/photos/grid/PhotoStrip';
import { SentMark } from '@/photos/grid/SentMark';
import { space } from '@/Themes/tokens';
import type { BillFileEntry } from '../bills';
import { RenderItemDocument, RenderItemLink } from './FileTile';
import { countFile, type FileKind, kindOf } from './files';
import type { Bill } from './useBill';

/** A file of a bill, as the lists and the selection need it. */
export interface ShownFile extends BillFileEntry {
  id: number;
  photoPath: string;
}

const kinds: { id: FileKind; name: string }[] = [
  { id: 'fileByImage', name: 'Hình ảnh' },
  { id: 'fileByDoc', name: 'Tệp PDF' },
  { id: 'fileByLink', name: 'Liên kết' },
];

interface Props {
  bill: Pick<Bill, 'files' | 'isOpen'>;
  busy: boolean;
  selection: Selection<ShownFile>;
}

/** Shows the files of a bill, one kind at a time. The user can add and remove files. */
export function BillFiles({ bill: { files, isOpen }, busy, selection }: Props) {
  const [kind, setKind] = useState<FileKind>('fileByImage');
  const [, open] = useBusy();
  const counts = countFile(files.list);
  const shown = files.list
    .map((file, id): ShownFile => ({ ...file, id, photoPath: file.link }))
    .filter((file) => kindOf(file) === kind);
  const mayAdd = isOpen && !busy && !selection.isOn;

  const pick = (file?: ShownFile) => {
    if (selection.isOn) selection.end();
    else if (file && mayAdd) selection.start([file]);
  };
  const remove = async () => {
    if (!(await files.remove(selection.chosen))) return;
    if (shown.every(selection.has)) selection.end();
    else selection.start();
  };
  const Tile = kind === 'fileByLink' ? RenderItemLink : RenderItemDocument;
  return (
    <View style={styles.files}>
      <ChipBar
        chips={kinds.map((one) => ({ ...one, count: counts[one.id] }))}
        chosen={[kind]}
        onPress={({ id }) => setKind(id)}
      />
      {kind === 'fileByImage' ? (
        <PhotoStrip
          photos={shown}
          columns={4}
          onAdd={
            isOpen ? () => mayAdd && void askForPhotos({ add: files.addPhotos, closesAfterCamera: true }) : undefined
          }
          selection={selection}
          onLongPress={pick}
          marks={(file) =>
            !selection.isOn &&
            file.isSend === 1 && (
              <View style={styles.mark}>
                <SentMark photo={{ dataUpload: 1, fileUpload: files.waits(file) ? 0 : 1 }} />
              </View>
            )
          }
        />
      ) : (
        shown.map((file) => (
          <Tile
            key={file.id}
            file={file}
            chosen={selection.isOn ? selection.has(file) : undefined}
            onPress={() => (selection.isOn ? selection.toggle(file) : open(() => openServerFile(file.link, 'Invoice')))}
            onLongPress={() => pick(file)}
          />
        ))
      )}
      {kind === 'fileByDoc' && isOpen && (
        <Button
          kind="quiet"
          icon="paperclip"
          title="Chọn tệp PDF"
          disabled={!mayAdd}
          onPress={files.addPdfs}
          style={styles.inset}
        />
      )}
      {kind === 'fileByLink' && isOpen && <LinkField editable={mayAdd} onAdd={files.addLink} />}
      {selection.isOn && (
        <View style={[styles.inset, styles.picked]}>
          <Button kind="quiet" title="Huỷ" onPress={selection.end} style={styles.action} />
          <Button
            kind="danger"
            icon="trash"
            title={`Xoá (${selection.chosen.length})`}
            onPress={remove}
            style={styles.action}
          />
        </View>
      )}
    </View>
  );
}

function LinkField({ editable, onAdd }: { editable: boolean; onAdd: Bill['files']['addLink'] }) {
  const [url, setUrl] = useState('');
  return (
    <FormGroup
      label="Đường dẫn hoá đơn"
      placeholder="Nhập đường dẫn hoá đơn"
      value={url}
      editable={editable}
      keyboardType="url"
      autoCapitalize="none"
      iconRight="plus"
      rightFunc={() => void onAdd(url, () => setUrl(''))}
      disabledRightFunc={!editable}
      handleChangeForm={setUrl}
      containerStyle={styles.inset}
    />
  );
}

const styles = StyleSheet.create({
  files: { gap: space.s },
  inset: { marginHorizontal: space.l },
  picked: { flexDirection: 'row', gap: space.m },
  action: { flex: 1 },
  mark: { position: 'absolute', top: space.xs, right: space.xs },
});
