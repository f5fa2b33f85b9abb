import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { PhotoGrid } from '@/photos/grid/PhotoGrid';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import { font, radius, space } from '@/Themes/tokens';
import type { DashboardPhoto, DashboardPhotoGroup } from './photoGroups';

interface Props {
  groups: readonly DashboardPhotoGroup[];
  /** The photos of all groups, so that the viewer can go on from one group to the next. */
  photos: readonly DashboardPhoto[];
  /** One photo a row, with its note. */
  isNoted?: boolean;
}

/** The photos behind a figure, in groups with headings. A press opens the viewer. */
export function ImageDashboard({ groups, photos, isNoted = false }: Props) {
  const open = (path: string | null) =>
    void viewPhotos(
      photos,
      photos.findIndex(({ photoPath }) => photoPath === path),
      { isShowTitle: true, titleFeild: 'photoNote' },
    );
  return (
    <PhotoGrid
      groups={groups.map(({ title, photos }, group) => ({
        title,
        photos: photos.map(({ photoPath = null, photoNote = null }, index) => ({
          id: group * 10_000 + index,
          photoPath,
          photoDesc: photoNote,
        })),
      }))}
      heading={({ title }) => <Heading title={title} />}
      columns={isNoted ? 1 : 2}
      onOpen={({ photoPath }) => open(photoPath)}
      marks={({ photoDesc }) => isNoted && !!photoDesc && <AppText style={styles.note}>{photoDesc}</AppText>}
    />
  );
}

function Heading({ title }: { title: string }) {
  const { accent, surface } = useColors();
  return (
    <View style={[styles.heading, { backgroundColor: surface }]}>
      <AppText role="heading" style={{ color: accent, fontWeight: '700' }}>
        {title}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { padding: space.s, marginBottom: space.s, borderRadius: radius.s },
  note: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: space.s,
    color: '#fff',
    fontSize: font.small,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
});
