import { FlashList } from '@shopify/flash-list';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { RowView } from '@/components/list/RowView';
import { useColors } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import type { Selection } from '@/core/view/useSelection';
import { space } from '@/Themes/tokens';
import { PhotoTile } from './PhotoTile';

type Shown = Pick<PhotoInfo, 'id' | 'photoPath' | 'photoDesc'>;

interface GroupOf<Photo> {
  photos: Photo[];
  /** Only its heading shows. */
  isFolded?: boolean;
}

interface Props<Photo extends Shown, Group extends GroupOf<Photo>> {
  groups: Group[];
  /** Stands above the photos of a group. */
  heading?: (group: Group) => ReactElement;
  columns: number;
  /** While it is on, a press picks the photo instead of opening it. */
  selection?: Selection<Photo>;
  onOpen: (photo: Photo, group: Group) => void;
  onLongPress?: (photo: Photo) => void;
  /** Milliseconds. Default: 500. */
  delayLongPress?: number;
  /** Marks on a photo. Each sets its own position. */
  marks?: (photo: Photo) => ReactNode;
  /** Shown when there are no photos. */
  empty?: ReactElement;
}

const tileHeight = 130;

/** Photos side by side, of which only those near the window are drawn. */
export function PhotoGrid<Photo extends Shown, Group extends GroupOf<Photo>>(props: Props<Photo, Group>) {
  const { groups, heading, columns, selection, onOpen, onLongPress, delayLongPress, marks, empty } = props;
  const { success } = useColors();
  const { width, height } = useWindowDimensions();
  const tile = { width: (width - space.s * (columns + 1)) / columns, height: tileHeight };
  const rows = groups.flatMap((group) => rowsOf<Photo, Group>(group, columns, !!heading));
  return (
    <FlashList
      data={rows}
      // Marks and picked photos change what a row shows.
      extraData={props}
      keyExtractor={({ photos, group }, index) =>
        photos ? `${photos[0]?.id}` : `heading ${group.photos[0]?.id ?? `at ${index}`}`
      }
      getItemType={({ photos }) => (photos ? 'photos' : 'heading')}
      CellRendererComponent={RowView}
      ListEmptyComponent={empty}
      maintainVisibleContentPosition={{ disabled: true }}
      // Room for what lies over the lower edge of a screen.
      contentContainerStyle={[styles.grid, { paddingBottom: height / 8 }]}
      renderItem={({ item: { group, photos } }) =>
        photos ? (
          <View style={styles.row}>
            {photos.map((photo, column) => (
              <PhotoTile
                // biome-ignore lint/suspicious/noArrayIndexKey: a row that scrolls in again keeps its tiles
                key={column}
                photoPath={photo.photoPath}
                label={photo.photoDesc}
                chosen={selection?.isOn ? selection.has(photo) : undefined}
                chosenColor={success}
                onPress={() => (selection?.isOn ? selection.toggle(photo) : onOpen(photo, group))}
                onLongPress={onLongPress && (() => onLongPress(photo))}
                delayLongPress={delayLongPress}
                style={tile}
              >
                {marks?.(photo)}
              </PhotoTile>
            ))}
          </View>
        ) : (
          (heading?.(group) ?? null)
        )
      }
    />
  );
}

interface Row<Photo, Group> {
  group: Group;
  /** Undefined for the heading of the group. */
  photos?: Photo[];
}

function rowsOf<Photo, Group extends GroupOf<Photo>>(group: Group, columns: number, headed: boolean) {
  const rows: Row<Photo, Group>[] = headed ? [{ group }] : [];
  if (group.isFolded) return rows;
  for (let start = 0; start < group.photos.length; start += columns) {
    rows.push({ group, photos: group.photos.slice(start, start + columns) });
  }
  return rows;
}

const styles = StyleSheet.create({
  grid: { padding: space.s },
  row: { flexDirection: 'row', gap: space.s, paddingBottom: space.s },
});
