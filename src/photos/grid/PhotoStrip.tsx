import { useRef } from 'react';
import { FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useFaultMark } from '@/components/form/fault';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { radius, space } from '@/Themes/tokens';
import { viewPhotos } from '../viewer/viewPhotos';
import { PhotoTile } from './PhotoTile';
import { SentMark } from './SentMark';
import type { Selection } from './useSelection';

export interface StripProps {
  photos: PhotoInfo[];
  /** Takes another photo; without it there is no camera tile. */
  onAdd?: () => void;
  /** The code of the group: a refusal of that leads to the camera tile. */
  name?: string;
  /** The photos picked for removal, shared by all strips of a screen; a long press begins. */
  selection?: Selection<PhotoInfo>;
  /** Whether a long press on this photo begins. */
  mayRemove?: (photo: PhotoInfo) => boolean;
}

/** Photos in a row that scrolls sideways, after a tile that takes another; a press shows one in the whole window. */
export function PhotoStrip({ photos, onAdd, name, selection, mayRemove = () => true }: StripProps) {
  const { width } = useWindowDimensions();
  const picks = selection?.isOn;
  // A little less of the third shows that more follow.
  const side = width / 3;
  const size = { width: side, height: side };
  return (
    <FlatList
      horizontal
      data={photos}
      extraData={selection}
      keyExtractor={({ id }) => String(id)}
      initialNumToRender={4}
      windowSize={3}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
      ListHeaderComponent={onAdd && <AddTile name={name} onPress={onAdd} disabled={picks} size={size} />}
      renderItem={({ item, index }) => (
        <PhotoTile
          photoPath={item.photoPath}
          label={item.photoDesc}
          chosen={picks ? selection?.has(item) : undefined}
          onPress={() => (picks ? selection?.toggle(item) : void viewPhotos(photos, index))}
          onLongPress={() => !picks && mayRemove(item) && selection?.start()}
          style={size}
        >
          {!picks && (
            <View style={styles.mark}>
              <SentMark photo={item} />
            </View>
          )}
        </PhotoTile>
      )}
    />
  );
}

interface AddProps {
  name?: string;
  size: { width: number; height: number };
  disabled?: boolean;
  onPress: () => void;
}

function AddTile({ name, size, disabled, onPress }: AddProps) {
  const colors = useColors();
  const tile = useRef<View>(null);
  const fault = useFaultMark(name, tile);
  return (
    <Pressable
      ref={tile}
      role="button"
      aria-label="Chụp hình"
      disabled={disabled}
      onPress={() => {
        fault.end();
        onPress();
      }}
      style={({ pressed }) => [
        fault.edge,
        styles.add,
        size,
        { backgroundColor: colors.surface, borderColor: colors.accent },
        (pressed || disabled) && { opacity: 0.5 },
      ]}
    >
      <Icon name="camera" size={28} color={colors.accent} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  strip: { gap: space.s, paddingHorizontal: space.l },
  mark: { position: 'absolute', top: space.s, left: space.s },
  add: {
    // The strip cuts what lies around it.
    outlineOffset: -2,
    borderRadius: radius.s,
    borderWidth: 1,
    borderStyle: 'dashed',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
