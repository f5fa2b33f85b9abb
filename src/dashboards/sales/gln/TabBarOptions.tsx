import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space } from '@/Themes/tokens';

interface Props {
  tabs: readonly { title: string; icon: string }[];
  index: number;
  onIndex: (index: number) => void;
}

/** The tab bar at the bottom of a home, with an icon and a name for each page. */
export function TabBarOptions({ tabs, index, onIndex }: Props) {
  const { accent, greylight, light, grayLight } = useColors();
  return (
    <View role="tablist" style={[styles.bar, { backgroundColor: light, borderColor: grayLight }]}>
      {tabs.map(({ title, icon }, at) => {
        const color = at === index ? accent : greylight;
        return (
          <Press
            key={title}
            role="tab"
            aria-selected={at === index}
            onPress={() => onIndex(at)}
            style={[styles.tab, at === index && { borderColor: accent }]}
          >
            <Icon name={icon} size={22} color={color} />
            <AppText style={[styles.title, { color }]}>{title}</AppText>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: 1 },
  tab: {
    flex: 1,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    borderTopWidth: 3,
    borderColor: 'transparent',
  },
  title: { fontWeight: '600' },
});
