import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { Badge } from '@/components/view/Badge';
import { optionConfirm } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { showGallery } from './PhotoGallery';
import { type Subject, useRowPhotos } from './useRowPhotos';

interface Props extends Subject {
  /** Photos come from the library, too. */
  hasLibrary?: boolean;
  /** The beginning of the gallery's title, before the name. */
  titled?: string;
  /** False: the photos can only be viewed. */
  isOpen?: boolean;
  /** More buttons. */
  children?: ReactNode;
}

/** The buttons of a report's row that add a photo and open the photos it has. */
export function PhotoButtons({ hasLibrary = false, titled = '', isOpen = true, children, ...subject }: Props) {
  const { accent } = useColors();
  const { of, photos, add } = useRowPhotos(subject);
  const ask = () =>
    optionConfirm('', `Hình ảnh ${subject.keyName ?? ''}`, [
      { text: 'Đóng', style: 'cancel' },
      { text: 'Chụp hình', action: () => add('camera') },
      { text: 'Thư viện', action: () => add('library') },
    ]);
  return (
    <View style={styles.row}>
      {isOpen && (
        <ButtonAction
          iconName="camera"
          iconSize={20}
          iconColor={accent}
          onPress={hasLibrary ? ask : () => add('camera')}
        />
      )}
      <View>
        <ButtonAction
          iconName="images"
          iconSize={20}
          iconColor={accent}
          onPress={() => photos.length && showGallery({ of, photos, titled, isOpen })}
        />
        <View style={styles.count} pointerEvents="none">
          <Badge text={photos.length} />
        </View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.m, alignItems: 'center' },
  count: { position: 'absolute', top: -space.xs, right: -space.s },
});
