import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { radius } from '@/Themes/tokens';

interface Props {
  children: ReactNode;
  confirmAction: () => void;
  rejectAction: () => void;
}

/** A row of a list that can be dragged aside to confirm or reject it. */
export function ActionConfirmRow({ children, confirmAction, rejectAction }: Props) {
  const deciding = (opening: SharedValue<number>, _: unknown, row: SwipeableMethods) => {
    const closing = (action: () => void) => () => {
      row.close();
      action();
    };
    return (
      <View style={styles.strip}>
        <Decision
          opening={opening}
          from={strip}
          icon="check"
          label="Xác nhận"
          color="#086e19"
          onPress={closing(confirmAction)}
        />
        <Decision
          opening={opening}
          from={strip / 2}
          icon="times"
          label="Từ chối"
          color="#C02739"
          onPress={closing(rejectAction)}
        />
      </View>
    );
  };
  return (
    <Swipeable friction={2} rightThreshold={40} renderRightActions={deciding}>
      {children}
    </Swipeable>
  );
}

interface DecisionProps {
  opening: SharedValue<number>;
  /** How far it slides to its place. */
  from: number;
  icon: string;
  label: string;
  color: string;
  onPress: () => void;
}

function Decision({ opening, from, icon, label, color, onPress }: DecisionProps) {
  const { white } = useColors();
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(opening.get(), [0, 1], [from, 0], 'clamp') }],
  }));
  return (
    <Animated.View style={[styles.decision, sliding]}>
      <Press aria-label={label} onPress={onPress} style={[styles.button, { backgroundColor: color }]}>
        <Icon name={icon} size={21} color={white} />
      </Press>
    </Animated.View>
  );
}

const strip = 128;
const styles = StyleSheet.create({
  strip: { width: strip, flexDirection: 'row' },
  decision: { flex: 1 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radius.s },
});
