import { StyleSheet, View } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';
import type { PhotoSource } from '../ownPhotos';

interface Payload {
  add: (source: PhotoSource) => Promise<unknown>;
  /** By default, the sheet stays open for more photos. */
  closesAfterCamera?: boolean;
}

function SourceSheet({ payload: { add, closesAfterCamera }, close }: SheetProps<Payload>) {
  const shoot = async () => {
    await add('camera');
    if (closesAfterCamera) close();
  };
  return (
    <View style={styles.sheet}>
      <SheetTitle>Chụp Hình</SheetTitle>
      <View style={styles.sources}>
        <Button icon="camera" title="Máy ảnh" onPress={shoot} style={styles.source} />
        <Button icon="paperclip" title="Chọn ảnh" onPress={() => add('library')} style={styles.source} />
      </View>
    </View>
  );
}

/** Asks whether new photos come from the camera or the library, and adds them. */
export const askForPhotos = registerSheet('photoSource', SourceSheet);

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: space.l, paddingBottom: space.l },
  sources: { flexDirection: 'row', gap: space.m },
  source: { flex: 1 },
});
