import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { Button } from '@/components/view/Button';
import { openServerFile } from '@/core/files/viewer';
import { useColors } from '@/core/state/store';
import { Labelled } from '@/inputs/Labelled';
import { PhotosInput } from '@/inputs/PhotosInput';
import { space } from '@/Themes/tokens';
import { LinkButton } from './LinkButton';
import type { Leave } from './useLeave';

interface Props {
  leave: Leave;
  /** The server's path of a sample letter. */
  sample: string | null | undefined;
}

/** The signed letter, photographed or as a PDF. */
export function LetterField({ leave, sample }: Props) {
  const { danger } = useColors();
  const { kind, rules, letters, entry, request, isOpen } = leave;
  const { file } = entry;
  return (
    <Labelled
      name="file"
      answer={`${letters.value.length} ${file?.filePath}`}
      label={`Đơn xin ${kind.name}`}
      isRequired={!request && rules.needsLetter}
    >
      {isOpen && !!sample && (
        <LinkButton icon="file-alt" title="Xem đơn mẫu" onPress={() => openServerFile(sample, kind.copies)} />
      )}
      <PhotosInput question={letters} isOpen={isOpen} />
      {file ? (
        <View style={styles.file}>
          <Button
            kind="quiet"
            icon="file-pdf"
            title={file.name}
            onPress={() => openServerFile(file.filePath, kind.copies)}
            style={styles.name}
          />
          {isOpen && (
            <ButtonAction
              iconName="trash"
              iconSize={20}
              iconColor={danger}
              onPress={() => leave.edit({ file: null })}
            />
          )}
        </View>
      ) : (
        (isOpen || leave.isAdding) && (
          <Button kind="quiet" icon="file-pdf" title="Chọn file PDF" busy={leave.isAdding} onPress={leave.addFile} />
        )
      )}
    </Labelled>
  );
}

const styles = StyleSheet.create({
  file: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flex: 1 },
});
