import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/view/Button';
import { isOn } from '@/core/format/read';
import type { Navigation } from '@/core/navigation/navigation';
import { photoSettings } from '@/photos/report/groups';
import { photosWith } from '@/photos/report/minimums';
import { usePhotoReport } from '@/photos/report/usePhotoReport';
import { space } from '@/Themes/tokens';

interface Props {
  navigation: Navigation;
  category: string;
  /** The report takes no photos any more. */
  isClosed: boolean;
  /** They are taken by groups, whatever the settings say. */
  byGroups?: true;
  /** The title of the way to the album, in place of the number of its photos. */
  album?: string;
  /** More buttons. */
  children?: ReactNode;
}

/** The way to the photos of a category, taken one by one or by the groups of the settings. */
export function CategoryPhotos({ navigation, category, isClosed, byGroups, album, children }: Props) {
  const { menu, visit, photos = [], take } = usePhotoReport();
  const { ImageByList, isTakeTemplate } = photoSettings(menu);
  const count = photosWith(photos, category).length;
  const see = `Xem hình (${count})`;
  const openGroups = () =>
    navigation.navigate('photogroup', {
      Status: isClosed ? 1 : 0,
      keyPhoto: category,
      hideIcon: true,
      dataImageList: ImageByList ?? [],
    });
  const openAlbum = () =>
    navigation.navigate('AlbumPhoto', {
      reportId: menu.id,
      shopId: visit.shopId,
      photoType: category,
      photoDate: visit.workDate,
    });
  if (byGroups || isOn(isTakeTemplate)) {
    return (
      <View style={styles.buttons}>
        <Button
          kind="quiet"
          icon={isClosed ? 'images' : 'camera'}
          title={isClosed ? see : `Chụp hình (${count})`}
          onPress={openGroups}
          style={styles.button}
        />
        {children}
      </View>
    );
  }
  return (
    <View style={styles.buttons}>
      {!isClosed && (
        <Button icon="camera" title="Chụp hình" onPress={() => take({ photoType: category })} style={styles.button} />
      )}
      <Button kind="quiet" icon="images" title={album ?? see} onPress={openAlbum} style={styles.button} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: space.m, paddingHorizontal: space.l, paddingVertical: space.m },
  button: { flex: 1 },
});
