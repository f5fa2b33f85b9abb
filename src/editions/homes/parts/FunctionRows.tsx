import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icon/Icon';
import { PullDown } from '@/components/list/pullDown';
import { useColors } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import type { MenuRule } from '@/menus/menuRule';
import { useMenuPress } from '@/menus/useMenuPress';
import type { Palette } from '@/Themes/palettes';
import { radius, shadow, space } from '@/Themes/tokens';
import { EmptyMenu } from './EmptyMenu';
import type { HomeState } from './home';

export interface RowLook {
  /** The colours of the icon and of its background, as the palette names them. */
  ground: keyof Palette;
  ink: keyof Palette;
  isSquare?: true;
  isRaised?: true;
  hasArrow?: true;
  /** The colour of a line between the rows. */
  line?: keyof Palette;
}

interface Props extends HomeState {
  rule: MenuRule;
  look: RowLook;
  /** Scrolls with the rows. With a head, the user can pull down the list to start a sync. */
  head?: ReactElement;
}

/** The functions one below the other. */
export function FunctionRows({ navigation, menus, isSyncing, sync, rule, look, head }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { press, browser } = useMenuPress(navigation, rule);
  return (
    <>
      <FlatList
        data={menus}
        // A function with tasks in several stores comes once for each.
        keyExtractor={({ id }, index) => `${id} ${index}`}
        renderItem={({ item }) => <Row row={item} look={look} onPress={() => press(item)} />}
        ListHeaderComponent={head}
        ListEmptyComponent={<EmptyMenu isSyncing={isSyncing} sync={sync} />}
        refreshControl={head && <PullDown refreshing={false} title="Đang tải dữ liệu..." onRefresh={sync} />}
        contentContainerStyle={{ paddingBottom: bottom + space.xxl }}
      />
      {browser}
    </>
  );
}

function Row({ row, look, onPress }: { row: MenuItem; look: RowLook; onPress: () => void }) {
  const colors = useColors();
  const sign = { backgroundColor: colors[look.ground], boxShadow: look.isRaised && shadow.card };
  return (
    <Press onPress={onPress} style={styles.row}>
      <View style={[styles.sign, look.isSquare && styles.square, sign]}>
        <Icon name={row.iconName ?? ''} type={row.iconType} size={22} color={colors[look.ink]} />
      </View>
      <View style={[styles.text, !!look.line && { borderBottomWidth: 1, borderColor: colors[look.line] }]}>
        <AppText style={styles.name}>{row.menuNameVN}</AppText>
        {look.hasArrow && <Icon name="angle-right" size={18} color={colors.placeholderText} />}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: space.m, paddingLeft: space.l },
  sign: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  square: { borderRadius: radius.m },
  text: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingVertical: space.s,
    paddingRight: space.l,
  },
  name: { flex: 1, fontWeight: '600' },
});
