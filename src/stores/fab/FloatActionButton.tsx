import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useColors } from '@/core/state/store';
import { filled } from '@/core/view/readable';
import { radius, shadow, space } from '@/Themes/tokens';
import { PressItem } from './PressItem';

/** What the button holds. */
export const TypeFAB = { scrollToTop: 'SCROLL_TO_TOP', pressItem: 'PRESS_ITEM' } as const;

interface Props {
  typeAction: (typeof TypeFAB)[keyof typeof TypeFAB];
  /** Beside the icon; makes a pill of the circle. */
  titleAction?: string | null;
  /** A name of the Ionicons; "send" unless given. */
  iconActionName?: string | null;
  /** Puts "Đóng" before the action of a pill. */
  isCloseAction?: boolean;
  onAction?: () => unknown;
  onClose?: () => unknown;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Floats over the lower end corner of a screen. */
export function FloatActionButton({ typeAction, titleAction, containerStyle, ...press }: Props) {
  const { height } = useWindowDimensions();
  const { fill } = filled(useColors().primary);
  const size = titleAction ? 42 : 48;
  return (
    <View
      style={[
        styles.button,
        { backgroundColor: fill, minWidth: size, minHeight: size, bottom: height / 8 + space.l },
        containerStyle,
      ]}
    >
      {typeAction === TypeFAB.pressItem && (
        <PressItem
          title={titleAction}
          iconName={press.iconActionName}
          onPress={press.onAction}
          isClose={press.isCloseAction}
          handlerClose={press.onClose}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    end: space.l,
    borderRadius: radius.round,
    overflow: 'hidden',
    boxShadow: shadow.raised,
  },
});
