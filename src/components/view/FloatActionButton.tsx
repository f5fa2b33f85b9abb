import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icon/Icon';
import { iconLabel } from '@/components/icon/labels';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { radius, shadow, space, touch } from '@/Themes/tokens';

/** What a floating button shows; the first kind is an empty circle. */
export const TypeFAB = { scrollToTop: 'SCROLL_TO_TOP', pressItem: 'PRESS_ITEM' } as const;

interface Props {
  typeAction: (typeof TypeFAB)[keyof typeof TypeFAB];
  titleAction?: string | null;
  /** A name of the Ionicons. Default: "send". */
  iconActionName?: string | null;
  /** Adds a button for closing, if there is a title. */
  isCloseAction?: boolean;
  onAction?: () => void;
  onClose?: () => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A round button over the lower corner of a screen, as wide as its text. */
export function FloatActionButton(props: Props) {
  const { typeAction, titleAction, iconActionName, isCloseAction, onAction, onClose, disabled, containerStyle } = props;
  const { height } = useWindowDimensions();
  // The padding of a page does not lift it.
  const { bottom } = useSafeAreaInsets();
  const { fill } = filled(useColors().primary);
  const size = titleAction ? touch : 48;
  return (
    <View
      style={[
        styles.button,
        { backgroundColor: fill, minWidth: size, minHeight: size, bottom: height / 8 + 16, marginBottom: bottom },
        disabled && { opacity: 0.3 },
        containerStyle,
      ]}
    >
      {typeAction === TypeFAB.pressItem && (
        <PressItem
          title={titleAction}
          iconName={iconActionName}
          isClose={isCloseAction}
          onPress={onAction}
          handlerClose={onClose}
          disabled={disabled}
        />
      )}
    </View>
  );
}

interface PressItemProps {
  title?: string | null;
  iconName?: string | null;
  isClose?: boolean;
  onPress?: () => void;
  handlerClose?: () => void;
  disabled?: boolean;
}

const PressItem = ({ title, iconName, isClose, onPress, handlerClose, disabled }: PressItemProps) => (
  <>
    {isClose && !!title && <Part icon="close-circle" title="Đóng" onPress={handlerClose} divided />}
    <Part icon={iconName || 'send'} title={title} onPress={onPress} disabled={disabled} />
  </>
);

interface PartProps {
  icon: string;
  title?: string | null;
  onPress?: () => void;
  disabled?: boolean;
  /** Draws a line between this part and the next one. */
  divided?: boolean;
}

function Part({ icon, title, onPress, disabled, divided }: PartProps) {
  const { ink } = filled(useColors().primary);
  return (
    <Press
      aria-label={title || iconLabel(icon)}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[styles.part, divided && { borderRightWidth: 1, borderColor: ink }]}
    >
      <Icon name={icon} type="ionicon" size={18} color={ink} />
      {!!title && (
        // With larger letters, two buttons would not fit beside each other on a small phone.
        <AppText maxFontSizeMultiplier={1.1} style={[styles.title, { color: ink }]}>
          {title}
        </AppText>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 16,
    flexDirection: 'row',
    justifyContent: 'center',
    borderRadius: radius.round,
    overflow: 'hidden',
    boxShadow: shadow.raised,
  },
  // Without `flexGrow`, with which a phone would make the button as wide as the screen.
  part: { minWidth: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 14 },
  title: { fontSize: 14, fontWeight: '700', marginLeft: space.s },
});
