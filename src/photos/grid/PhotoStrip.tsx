import { type ReactNode, useRef } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, type ViewInstance } from 'react-native';
import { useFaultMark } from '@/components/form/fault';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { Press } from '@/core/view/Press';
import type { Selection } from '@/core/view/useSelection';
import { radius, space } from '@/Themes/tokens';
import { viewPhotos } from '../viewer/viewPhotos';
import { PhotoTile } from './PhotoTile';

type Shown = Pick<PhotoInfo, 'id' | 'photoPath'> & Partial<Pick<PhotoInfo, 'photoDesc'>>;

interface Props<Photo extends Shown> {
  photos: readonly Photo[];
  /** How many fit beside one another; a little of the next shows that more follow. */
  columns: number;
  /** Takes another photo; without it there is no camera tile. */
  onAdd?: () => void;
  /** The code of the group. If a check refuses the report because of this group, the camera tile is marked. */
  name?: string;
  /** While it is on, a press picks the photo instead of opening it. */
  selection?: Pick<Selection<Photo>, 'isOn' | 'has' | 'toggle'>;
  /** Gets the pressed photo, or undefined for the camera tile. */
  onLongPress?: (photo?: Photo) => void;
  /** Marks on a photo. Each sets its own position. */
  marks?: (photo: Photo) => ReactNode;
}

/** Photos in a row that scrolls sideways, after a tile that takes another; a press shows one in the whole window. */
export function PhotoStrip<Photo extends Shown>(props: Props<Photo>) {
  const { photos, columns, onAdd, name, selection, onLongPress, marks } = props;
  const { width } = useWindowDimensions();
  const picks = selection?.isOn;
  const side = width / columns;
  const size = { width: side, height: side };
  return (
    <FlatList
      horizontal
      data={photos}
      // Marks and picked photos change what a tile shows.
      extraData={props}
      keyExtractor={({ id }) => String(id)}
      initialNumToRender={columns + 1}
      windowSize={3}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.strip}
      ListHeaderComponent={
        onAdd && (
          <AddTile name={name} onPress={onAdd} onLongPress={() => onLongPress?.()} disabled={picks} size={size} />
        )
      }
      renderItem={({ item, index }) => (
        <PhotoTile
          photoPath={item.photoPath}
          label={item.photoDesc}
          chosen={picks ? selection?.has(item) : undefined}
          onPress={() => (picks ? selection?.toggle(item) : void viewPhotos(photos, index))}
          onLongPress={onLongPress && (() => onLongPress(item))}
          style={size}
        >
          {marks?.(item)}
        </PhotoTile>
      )}
    />
  );
}

interface AddProps {
  name?: string;
  size: { width: number; height: number };
  /** A press does nothing; a long one does. */
  disabled?: boolean;
  onPress: () => void;
  onLongPress: () => void;
}

function AddTile({ name, size, disabled, onPress, onLongPress }: AddProps) {
  const colors = useColors();
  const tile = useRef<ViewInstance>(null);
  const fault = useFaultMark(name, tile);
  const press = () => {
    fault.end();
    onPress();
  };
  return (
    <Press
      ref={tile}
      aria-label="Chụp hình"
      aria-disabled={disabled}
      onPress={disabled ? undefined : press}
      onLongPress={onLongPress}
      style={[
        fault.edge,
        styles.add,
        size,
        { backgroundColor: colors.surface, borderColor: colors.accent },
        disabled && { opacity: 0.5 },
      ]}
    >
      <Icon name="camera" size={28} color={colors.accent} />
    </Press>
  );
}

const styles = StyleSheet.create({
  strip: { gap: space.s, paddingHorizontal: space.l },
  add: {
    // The strip would cut off an outline around the tile.
    outlineOffset: -2,
    borderRadius: radius.s,
    borderWidth: 1,
    borderStyle: 'dashed',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
