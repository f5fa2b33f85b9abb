import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { iconLabel } from '@/components/icon/labels';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { font, radius, shadow, space } from '@/Themes/tokens';

interface Props {
  isMain?: boolean;
  typeAction?: string;
  /** In a bubble beside the button. */
  title?: string;
  iconType?: string;
  iconSize?: number;
  iconName?: string;
  onPress?: (typeAction: string | undefined, title: string | undefined) => void;
}

/** A round button of a floating menu. */
export function ActionItem(props: Props) {
  const { isMain = false, typeAction, title, iconType = 'ionicon', iconSize = 24, iconName = '', onPress } = props;
  const { light, dark, red, accent, surface } = useColors();
  const color = isMain && title ? readable(red, light) : accent;
  return (
    <View style={styles.item}>
      {!!title && (
        <View style={[styles.bubble, { backgroundColor: light }]}>
          <AppText style={[styles.title, { color: isMain ? color : dark }]}>{title}</AppText>
        </View>
      )}
      <Press
        aria-label={title ?? (isMain ? 'Công cụ' : iconLabel(iconName))}
        onPress={() => onPress?.(typeAction, title)}
        style={[styles.disc, { backgroundColor: light, borderColor: surface }]}
      >
        <Icon type={iconType} name={iconName} size={iconSize} color={color} />
      </Press>
    </View>
  );
}

const size = 48;
const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: space.s },
  bubble: {
    flexShrink: 1,
    maxWidth: 260,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderRadius: radius.l,
    boxShadow: shadow.card,
  },
  title: { fontSize: font.small, fontWeight: '700' },
  disc: {
    width: size,
    height: size,
    borderRadius: size / 2,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: shadow.card,
  },
});
