import { StyleSheet, View } from 'react-native';
import { Badge } from '@/components/view/Badge';
import { useColors } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { PhotoStrip, type StripProps } from '@/photos/grid/PhotoStrip';
import type { PhotoGroup } from '@/photos/report/groups';
import { font, space } from '@/Themes/tokens';

interface Props extends StripProps {
  group: PhotoGroup;
  photos: PhotoInfo[];
}

export function GroupRow({ group, ...strip }: Props) {
  const { light, danger, greylight } = useColors();
  const { nameVN, subName, numberIMG } = group;
  const count = strip.photos.length;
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
      <PhotoStrip {...strip} />
    </View>
  );
}

const styles = StyleSheet.create({
  group: { paddingVertical: space.l, gap: space.m },
  heading: { paddingHorizontal: space.l, gap: space.xs },
  title: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flexShrink: 1, fontSize: font.title, fontWeight: '700' },
  note: { fontSize: font.small, fontStyle: 'italic' },
});
