import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { radius, space } from '@/Themes/tokens';
import { PhotoImage } from './PhotoImage';

interface Props {
  photoPath: string | null | undefined;
  /** What a screen reader says. */
  label?: string | null;
  /** Whether the photo is picked. Undefined while the user is not picking photos. */
  chosen?: boolean;
  /** The colour that marks a picked photo. Default: the colour of deletion. */
  chosenColor?: string;
  onPress: () => void;
  onLongPress?: () => void;
  delayLongPress?: number;
  style: StyleProp<ViewStyle>;
  /** Marks on the picture. Each sets its own position. */
  children?: ReactNode;
}

/** A photo in a grid or a strip. */
export function PhotoTile({ photoPath, label, chosen, chosenColor, style, children, ...presses }: Props) {
  const colors = useColors();
  const picked = chosenColor ?? colors.danger;
  return (
    <Press
      role={chosen === undefined ? 'button' : 'checkbox'}
      aria-checked={chosen}
      aria-label={label || 'Hình ảnh'}
      {...presses}
      style={[styles.tile, style]}
    >
      <PhotoImage photoPath={photoPath} style={StyleSheet.absoluteFill} />
      {chosen !== undefined && (
        <View style={[StyleSheet.absoluteFill, styles.dim]}>
          <View style={[styles.ring, chosen && { backgroundColor: picked, borderColor: picked }]}>
            {chosen && <Icon name="check" size={13} color={colors.white} />}
          </View>
        </View>
      )}
      {children}
    </Press>
  );
}

const styles = StyleSheet.create({
  tile: { borderRadius: radius.s, overflow: 'hidden' },
  dim: { backgroundColor: 'rgba(0,0,0,0.35)', alignItems: 'flex-end', justifyContent: 'flex-end', padding: space.s },
  ring: {
    width: 26,
    height: 26,
    borderRadius: 13,
    borderWidth: 2,
    borderColor: '#fff',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
