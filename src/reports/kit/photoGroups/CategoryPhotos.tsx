import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/view/Button';
import { isOn } from '@/core/format/read';
import type { Navigation } from '@/core/navigation/navigation';
import { photoSettings } from '@/photos/report/groups';
import { space } from '@/Themes/tokens';
import { type Photographed, useCategoryPhotos } from './useCategoryPhotos';

interface Props extends Photographed {
  navigation: Navigation;
  /** The report takes no photos any more. */
  isClosed: boolean;
  /** Photos are taken by groups, whatever the settings say. */
  byGroups?: true;
  /** The title of the button that shows the photos. */
  album?: string;
  onNote?: () => void;
}

/**
 * The buttons above the rows of a category: for its photos, taken one by one or by the groups of the settings, and for
 * its note.
 */
export function CategoryPhotos({ navigation, isClosed, byGroups, album = 'Xem hình', onNote, ...of }: Props) {
  const { menu, visit, count, add } = useCategoryPhotos(of);
  const { ImageByList, isTakeTemplate } = photoSettings(menu);
  const inGroups = byGroups || isOn(isTakeTemplate);
  const openGroups = () =>
    navigation.navigate('photogroup', {
      Status: isClosed ? 1 : 0,
      keyPhoto: of.category,
      hideIcon: true,
      dataImageList: ImageByList ?? [],
    });
  const openAlbum = () =>
    navigation.navigate('AlbumPhoto', {
      reportId: menu.id,
      shopId: visit.shopId,
      photoType: of.category,
      photoDate: visit.workDate,
    });
  return (
    <View style={styles.buttons}>
      {!isClosed && !inGroups && <Button title="Chụp hình" onPress={add} style={styles.button} />}
      <Button
        kind="quiet"
        title={`${isClosed || !inGroups ? album : 'Chụp hình'} (${count})`}
        onPress={inGroups ? openGroups : openAlbum}
        style={styles.button}
      />
      {onNote && <Button kind="quiet" title="Ghi chú" onPress={onNote} style={styles.button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.s,
    paddingHorizontal: space.l,
    paddingVertical: space.m,
  },
  button: { flexGrow: 1 },
});
