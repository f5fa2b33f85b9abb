import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonAction } from '@/components/form/ButtonAction';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, radius, shadow, space } from '@/Themes/tokens';

interface Props {
  isOpen: boolean;
  showMenu: () => void;
  onSearch: () => unknown;
}

/** A round button over the corner of the screen; its menu dims the rest. */
export function FloatActionButton({ isOpen, showMenu, onSearch }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      {isOpen && <Pressable aria-label="Đóng" onPress={showMenu} style={[StyleSheet.absoluteFill, styles.dim]} />}
      <View style={[styles.corner, { bottom: bottom + space.l }]} pointerEvents="box-none">
        {isOpen && (
          <Animated.View entering={FadeInDown.duration(500)} exiting={FadeOut.duration(100)}>
            <ActionItem title="Tìm kiếm dữ liệu theo tháng" iconName="search" onPress={onSearch} />
          </Animated.View>
        )}
        <ActionItem iconName={isOpen ? 'chevron-up-outline' : 'menu'} onPress={showMenu} />
      </View>
    </>
  );
}

interface ItemProps {
  title?: string;
  /** A name of the Ionicons. */
  iconName: string;
  onPress: () => unknown;
}

function ActionItem({ title, iconName, onPress }: ItemProps) {
  const { light, surface, primary, white } = useColors();
  return (
    <View style={styles.item}>
      {!!title && (
        <AppText style={[styles.title, { backgroundColor: light, borderColor: surface }]} onPress={onPress}>
          {title}
        </AppText>
      )}
      <ButtonAction
        iconName={iconName}
        iconSize={22}
        iconColor={white}
        backgroundColor={primary}
        sizeView={52}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  dim: { backgroundColor: 'rgba(0,0,0,0.5)' },
  corner: { position: 'absolute', left: space.l, right: space.l, alignItems: 'flex-end', gap: space.m },
  // Without `maxWidth`, the title would not shrink on a phone, because the view around it is as wide as its content.
  item: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: space.s },
  title: {
    flexShrink: 1,
    fontSize: font.small,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderRadius: radius.round,
    borderWidth: 1,
    boxShadow: shadow.card,
  },
});
