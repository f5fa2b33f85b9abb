import { StyleSheet, View } from 'react-native';
import { Badge } from '@/components/view/Badge';
import { useColors } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { Selection } from '@/core/view/useSelection';
import { PhotoStrip } from '@/photos/grid/PhotoStrip';
import { SentMark } from '@/photos/grid/SentMark';
import type { PhotoGroup } from '@/photos/report/groups';
import { font, space } from '@/Themes/tokens';

interface Props {
  group: PhotoGroup;
  photos: PhotoInfo[];
  onAdd?: () => void;
  /** The photos selected for removal, shared by all groups. A long press starts the selection. */
  selection: Selection<PhotoInfo>;
  /** Whether a long press on this photo starts the selection. */
  mayRemove: (photo: PhotoInfo) => boolean;
}

export function GroupRow({ group, photos, onAdd, selection, mayRemove }: Props) {
  const { light, danger, greylight } = useColors();
  const { nameVN, subName, numberIMG } = group;
  const count = photos.length;
  const needed = Number(numberIMG ?? 0);
  const isShort = count < needed;
  return (
    <View style={[styles.group, { backgroundColor: light }]}>
      <View style={styles.heading}>
        <View style={styles.title}>
          <AppText role="heading" style={styles.name}>
            {nameVN}
          </AppText>
          <View>
            <Badge text={count} />
          </View>
        </View>
        {needed > 0 && (
          <AppText
            style={[
              styles.note,
              { color: isShort ? readable(danger, light) : greylight },
              isShort && { textDecorationLine: 'underline' },
            ]}
          >
            {`${subName ?? ''} (Chụp tối thiểu ${needed} tấm)`.trim()}
          </AppText>
        )}
      </View>
      <PhotoStrip
        photos={photos}
        columns={3}
        name={group.code}
        onAdd={onAdd}
        selection={selection}
        onLongPress={(photo) => photo && !selection.isOn && mayRemove(photo) && selection.start()}
        marks={(photo) =>
          !selection.isOn && (
            <View style={styles.mark}>
              <SentMark photo={photo} />
            </View>
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { position: 'absolute', top: space.s, left: space.s },
  group: { paddingVertical: space.l, gap: space.m },
  heading: { paddingHorizontal: space.l, gap: space.xs },
  title: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flexShrink: 1, fontSize: font.title, fontWeight: '700' },
  note: { fontSize: font.small, fontStyle: 'italic' },
});
