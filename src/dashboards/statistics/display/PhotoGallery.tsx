import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { GroupedList } from '@/components/list/GroupedList';
import { dayjs } from '@/core/format/dates';
import { groupedBy } from '@/core/format/lists';
import { AppText } from '@/core/view/AppText';
import { PhotoTile } from '@/photos/grid/PhotoTile';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import { font, space } from '@/Themes/tokens';

/** A photo of a display report. */
export interface ReportPhoto {
  PhotoGroup?: string | null;
  photoMonth?: string | null;
  photoDate?: string | null;
  photoTime?: string | null;
  photoNote?: string | null;
  photoPath?: string | null;
  /** The first photo of a month. If no photo is marked, there are no headings. */
  isParent?: boolean;
}

/** Formats a date; "" for a missing one. */
const dateText = (date: string | null | undefined, form: string) => dayjs(date ?? null).format(form);

const labelOf = ({ photoNote, photoTime }: ReportPhoto) =>
  `${photoNote ? `${photoNote} -` : ''} ${dateText(photoTime, 'DD,MMM/YYYY')}`;

/** The photos of a report by day. The user can choose one group; a press on a photo opens the viewer. */
export function PhotoGallery({ data }: { data: readonly ReportPhoto[] }) {
  const { height } = useWindowDimensions();
  const [group, setGroup] = useState<string>();
  const chips = [...groupedBy(data, 'PhotoGroup')].map(([name, { length }]) => ({
    id: name ?? '',
    name: name ?? '',
    count: length,
  }));
  const shown = group === undefined ? data : data.filter(({ PhotoGroup }) => (PhotoGroup ?? '') === group);
  const hasHeadings = data.some(({ isParent }) => isParent);
  return (
    <>
      <ChipBar
        chips={chips}
        chosen={group === undefined ? [] : [group]}
        onPress={({ id }) => setGroup(id === group ? undefined : id)}
      />
      <GroupedList
        rows={shown}
        id="photoPath"
        levels={
          hasHeadings
            ? [{ by: 'photoMonth' }, { by: 'photoDate', title: ({ photoDate }) => dateText(photoDate, 'DD/MM/YYYY') }]
            : []
        }
        renderRow={(photo, index) => (
          <PhotoTile
            photoPath={photo.photoPath}
            label={labelOf(photo)}
            onPress={() => void viewPhotos(shown, index)}
            style={[styles.photo, { height: height / 5 }]}
          >
            <AppText style={styles.label}>{labelOf(photo)}</AppText>
          </PhotoTile>
        )}
        footer={<View style={{ height: height / 5 }} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  photo: { marginHorizontal: space.l, marginVertical: space.xs },
  label: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: space.xs,
    color: '#fff',
    fontSize: font.small,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
});
