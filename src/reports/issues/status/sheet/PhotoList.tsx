import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/view/Button';
import type { PhotoInfo } from '@/core/state/types';
import type { Evidence } from '@/photos/evidence/useEvidence';
import { PhotoStrip } from '@/photos/grid/PhotoStrip';
import { space } from '@/Themes/tokens';

interface Props {
  photos: readonly PhotoInfo[];
  evidence: Evidence;
  isOpen: boolean;
}

/** The photos of an issue; a long press begins to pick some for removal. */
export function PhotoList({ photos, evidence, isOpen }: Props) {
  const { selection, take, pick, remove } = evidence;
  const count = selection.chosen.length;
  return (
    <>
      <View style={styles.buttons}>
        {/* Takes the place of the other buttons, so that nothing moves under the finger that holds a photo. */}
        {selection.isOn ? (
          <Button
            kind="danger"
            icon="trash"
            title={count ? `Xóa ${count} hình` : 'Hủy'}
            disabled={!isOpen}
            onPress={remove}
          />
        ) : (
          <>
            <Button kind="quiet" icon="camera" title="Chụp hình" disabled={!isOpen} onPress={() => take('camera')} />
            <Button
              kind="quiet"
              icon="image"
              title="Chọn từ thư viện"
              disabled={!isOpen}
              onPress={() => take('library')}
            />
          </>
        )}
      </View>
      <View style={styles.strip}>
        <PhotoStrip photos={photos} columns={4} selection={selection} onLongPress={isOpen ? pick : undefined} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  // The photo strip reaches to the edges of the sheet.
  strip: { marginHorizontal: -space.l },
});
