import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useBackButton } from '@/core/events/hooks';
import { ActionItem } from './ActionItem';

export interface MenuAction {
  typeAction: string;
  title: string;
  iconName: string;
  /** Returns false to keep the menu open, for example when the user has said no to a question. */
  onPress: (title: string) => unknown;
}

interface Props {
  /** The last one is next to the main button. */
  actions: readonly MenuAction[];
  /** What is switched on, such as a filter. With `end`, the main button ends it instead of opening the menu. */
  mode?: { title: string; end?: () => void };
}

/** A round button over a list, which opens a menu of tools. */
export function ActionMenu({ actions, mode }: Props) {
  const { height } = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  useBackButton(() => {
    setOpen(false);
    return isOpen;
  });
  const press = async (action: MenuAction) => {
    if ((await action.onPress(action.title)) !== false) setOpen(false);
  };
  return (
    <>
      {isOpen && <Pressable aria-label="Đóng" onPress={() => setOpen(false)} style={styles.veil} />}
      <View pointerEvents="box-none" style={[styles.menu, { bottom: height / 12 }]}>
        {isOpen &&
          actions.map((action) => (
            <Animated.View
              key={action.typeAction}
              entering={FadeInDown.duration(250)}
              exiting={FadeOutDown.duration(100)}
            >
              <ActionItem {...action} onPress={() => void press(action)} />
            </Animated.View>
          ))}
        <ActionItem
          isMain
          typeAction="MAIN"
          title={mode?.title}
          iconName={isOpen ? 'chevron-down-outline' : mode ? 'close' : 'settings'}
          onPress={() => (mode?.end ? mode.end() : setOpen(!isOpen))}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.65)' },
  menu: { position: 'absolute', right: 8, alignItems: 'flex-end', gap: 8 },
});
