import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { removeOne } from '@/core/view/doubleTap';
import { Press } from '@/core/view/Press';
import { radius, space } from '@/Themes/tokens';

interface Props {
  children: ReactNode;
  deleteItem: () => void;
  /** Takes the delete action away: callers set it for rows already sent. */
  enableRight?: boolean;
  /** Adds the archive action. */
  enableLeft?: boolean;
}

/** A row of a list that can be dragged aside to delete it. */
export function GmailStyleSwipeableRow({ children, deleteItem, enableRight, enableLeft }: Props) {
  const { white } = useColors();
  const deleting = (_: unknown, drag: SharedValue<number>, row: SwipeableMethods) => (
    <Action
      drag={drag}
      color="#dd2c00"
      side="flex-end"
      label="Xóa"
      onPress={() => {
        row.close();
        removeOne(deleteItem);
      }}
    >
      <AppText style={{ color: white }}>Xóa</AppText>
      <Growing drag={drag}>
        <Icon type="material" name="delete-forever" size={30} color={white} />
      </Growing>
    </Action>
  );
  const archiving = (_: unknown, drag: SharedValue<number>, row: SwipeableMethods) => (
    <Action drag={drag} color="#388e3c" side="flex-start" label="Lưu trữ" onPress={() => row.close()}>
      <Growing drag={drag}>
        <Icon type="material" name="archive" size={30} color="#fff" />
      </Growing>
    </Action>
  );
  return (
    <Swipeable
      friction={2}
      rightThreshold={40}
      leftThreshold={80}
      overshootRight={false}
      overshootLeft={false}
      renderRightActions={enableRight ? undefined : deleting}
      renderLeftActions={enableLeft ? archiving : undefined}
      containerStyle={styles.row}
    >
      {children}
    </Swipeable>
  );
}

interface ActionProps {
  drag: SharedValue<number>;
  color: string;
  side: 'flex-start' | 'flex-end';
  label: string;
  onPress: () => void;
  children: ReactNode;
}

function Action({ drag, color, side, label, onPress, children }: ActionProps) {
  // Otherwise its colour shows behind the round corners of a closed row. Screen readers would leave out a button without
  // any opacity.
  const uncovered = useAnimatedStyle(() => ({ opacity: drag.get() === 0 ? 0.02 : 1 }));
  return (
    <Animated.View style={[styles.action, uncovered]}>
      <Press
        aria-label={label}
        onPress={onPress}
        style={[styles.button, { backgroundColor: color, justifyContent: side }]}
      >
        {children}
      </Press>
    </Animated.View>
  );
}

/** Grows from nothing over the first 80 points of the drag. */
function Growing({ drag, children }: { drag: SharedValue<number>; children: ReactNode }) {
  const grow = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(Math.abs(drag.get()), [0, 80], [0, 1], 'clamp') }],
  }));
  return <Animated.View style={grow}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  row: { borderRadius: radius.s },
  action: { width: 120 },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.s, paddingHorizontal: space.l },
});
