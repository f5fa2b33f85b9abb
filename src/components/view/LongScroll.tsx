import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { radius, shadow, space, touch } from '@/Themes/tokens';

interface Props {
  /** Keeps the end visible when the height changes, for example when the keyboard opens. */
  keepsEnd?: boolean;
  children: ReactNode;
}

/** A scroll view that takes the room that is left. Phones hide scroll bars, so a button shows that more follows. */
export function LongScroll({ keepsEnd, children }: Props) {
  const colors = useColors();
  const list = useRef<ScrollViewInstance>(null);
  const size = useRef({ content: 0, room: 0, y: 0 });
  const [hasMore, setMore] = useState(false);
  const measured = (part: Partial<typeof size.current>) => {
    const { content, room, y } = Object.assign(size.current, part);
    setMore(content - room - y > space.s);
  };
  const goOn = () => list.current?.scrollTo({ y: size.current.y + size.current.room * 0.8, animated: true });
  return (
    <View style={styles.frame}>
      <ScrollView
        ref={list}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => measured({ y: nativeEvent.contentOffset.y })}
        onContentSizeChange={(_, content) => measured({ content })}
        onLayout={({ nativeEvent }) => {
          measured({ room: nativeEvent.layout.height });
          if (keepsEnd) list.current?.scrollToEnd({ animated: false });
        }}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      {hasMore && (
        <Press aria-label="Xem tiếp" onPress={goOn} style={styles.more}>
          <View style={[styles.disc, { backgroundColor: colors.light, borderColor: colors.grayLight }]}>
            <Icon name="chevron-down" size={14} color={colors.accent} />
          </View>
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexShrink: 1 },
  content: { gap: space.m },
  more: {
    position: 'absolute',
    bottom: 0,
    right: 0,
    width: touch,
    height: touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    width: 32,
    height: 32,
    borderRadius: radius.round,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: shadow.card,
  },
});
