/*
 * Draws a square for one material: its photo if `isPicture` accepts the address, otherwise an icon
 * on the surface colour. Either content gets the same `area` as the outer box, so a missing
 * picture doesn't shift the layout around it. A count, if there is one, lies over the corner as a
 * badge.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { shownNumber } from '@/components/number/rules';
import { Badge } from '@/components/view/Badge';
import { useColors } from '@/core/state/store';
import { PhotoImage } from '@/photos/grid/PhotoImage';
import { radius } from '@/Themes/tokens';

interface Props {
  image: string | null | undefined;
  /** The number of pieces, shown on the picture. */
  count?: number | string | null;
  /**
   * The side of the square. The icon takes a third of it: 24 at the default of 72, 32 at 96.
   */
  size?: number;
}

/** For material without a picture, servers may send the address of a stand-in. */
const isPicture = (image: unknown): image is string =>
  typeof image === 'string' && image !== '' && !image.includes('noimage');

/**
 * A count of 0 still gets a badge. Only null and undefined leave it out.
 */
export function MaterialPicture({ image, count, size = 72 }: Props) {
  const { surface, placeholderText } = useColors();
  const area = { width: size, height: size, borderRadius: radius.s };
  return (
    <View style={area}>
      {isPicture(image) ? (
        <PhotoImage photoPath={image} style={area} />
      ) : (
        <View style={[styles.none, area, { backgroundColor: surface }]}>
          <Icon name="box-open" size={size / 3} color={placeholderText} />
        </View>
      )}
      {count !== null && count !== undefined && (
        <View style={styles.count}>
          <Badge text={shownNumber(count)} />
        </View>
      )}
    </View>
  );
}

/**
 * The negative offsets let the badge stick out of the square by 6 at the top and right.
 */
const styles = StyleSheet.create({
  none: { alignItems: 'center', justifyContent: 'center' },
  count: { position: 'absolute', top: -6, right: -6 },
});
