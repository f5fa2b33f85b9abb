import { memo, useEffect, useEffectEvent, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';
import { useCentring } from '@/components/chips/useCentring';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { radius, space, touch } from '@/Themes/tokens';

export interface Tab {
  key: string;
  title: string | null;
  /** Shown behind the title in brackets. */
  count?: number;
}

interface Props {
  tabs: readonly Tab[];
  index: number;
  onIndex: (index: number) => void;
  /** Uses the edition's colour as the background. */
  filled?: boolean;
}

function Bar({ tabs, index, onIndex, filled }: Props) {
  const colors = useColors();
  const { width } = useWindowDimensions();
  const { row, onRowLayout, onItemLayout, centre } = useCentring();
  const [places, setPlaces] = useState<Record<string, { left: number; width: number }>>({});
  const chosen = tabs[index]?.key;
  const place = chosen === undefined ? undefined : places[chosen];

  const measured = (key: string, event: LayoutChangeEvent) => {
    const { x, width: tabWidth } = event.nativeEvent.layout;
    onItemLayout(key, event);
    setPlaces((all) => ({ ...all, [key]: { left: x, width: tabWidth } }));
  };
  const showChosen = useEffectEvent((key: string) => centre(key));
  useEffect(() => {
    if (chosen !== undefined && place) showChosen(chosen);
  }, [chosen, place]);

  const [active, quiet] = filled ? [colors.white, colors.white] : [colors.accent, colors.greylight];
  const minWidth = width / Math.min(5, tabs.length);
  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      onLayout={onRowLayout}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.bar, { backgroundColor: filled ? colors.primary : colors.light, borderColor: colors.grayLight }]}
    >
      {tabs.map((tab, at) => (
        <Press
          // biome-ignore lint/suspicious/noArrayIndexKey: a browser measures a tab that has moved only if it is created again
          key={`${at} ${tab.key}`}
          role="tab"
          aria-selected={at === index}
          onLayout={(event) => measured(tab.key, event)}
          onPress={() => onIndex(at)}
          style={[styles.tab, { minWidth }]}
        >
          <AppText
            style={[styles.title, { color: at === index ? active : quiet }, filled && at !== index && styles.quiet]}
          >
            {tab.count === undefined ? tab.title : phrase`${tab.title} (${tab.count})`}
          </AppText>
        </Press>
      ))}
      {place && <Animated.View style={[styles.line, sliding, { backgroundColor: active }, place]} />}
    </ScrollView>
  );
}

const isSame = (one: Tab, other?: Tab) =>
  one.key === other?.key && one.title === other.title && one.count === other.count;

/** Forms create their tabs again at every keystroke, mostly with the same texts. So tabs are compared by content. */
export const TabBar = memo(
  Bar,
  ({ tabs, ...before }, { tabs: next, ...after }) =>
    before.index === after.index &&
    before.onIndex === after.onIndex &&
    before.filled === after.filled &&
    tabs.length === next.length &&
    tabs.every((tab, index) => isSame(tab, next[index])),
);

const sliding = { transitionProperty: ['left' as const, 'width' as const], transitionDuration: 200 };

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, borderBottomWidth: StyleSheet.hairlineWidth },
  tab: { minHeight: touch, alignItems: 'center', justifyContent: 'center', paddingHorizontal: space.m },
  title: { fontSize: 14, fontWeight: '700' },
  quiet: { opacity: 0.85 },
  line: {
    position: 'absolute',
    bottom: 0,
    height: 3,
    borderTopLeftRadius: radius.s,
    borderTopRightRadius: radius.s,
  },
});
