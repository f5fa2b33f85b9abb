import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Gradient } from '@/components/view/Gradient';
import { useColors } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { useMenuPress } from '@/menus/useMenuPress';
import { deviceWidth } from '@/Themes/sizes';
import { font, radius, space } from '@/Themes/tokens';
import { functionRule } from '../menuRules';
import { EmptyMenu } from '../parts/EmptyMenu';
import { FunctionGrid } from '../parts/FunctionGrid';
import { FunctionsTitle } from '../parts/FunctionsTitle';
import type { HomeState } from '../parts/home';

export function MenuHome({ navigation, menus, isSyncing, sync }: HomeState) {
  const { press, browser } = useMenuPress(navigation, functionRule);
  if (!menus.length) return <EmptyMenu isSyncing={isSyncing} sync={sync} />;
  return (
    <>
      <FunctionsTitle />
      <FunctionGrid
        rows={menus}
        columns={3}
        gap={12}
        renderTile={(row) => <Tile row={row} onPress={() => press(row)} />}
      />
      {browser}
    </>
  );
}

function Tile({ row, onPress }: { row: MenuItem; onPress: () => void }) {
  const { light, white, switchEnable } = useColors();
  const text = [styles.text, { color: white }];
  return (
    <Press onPress={onPress} style={styles.tile}>
      <Gradient from="#146EF5" to="#8023F6" diagonal />
      <View style={[styles.disc, { backgroundColor: light }]}>
        <Icon name={row.iconName ?? ''} type={row.iconType} size={18} color={switchEnable} />
      </View>
      <AppText style={text}>{row.menuName}</AppText>
      <AppText style={[text, styles.name]}>{row.menuNameVN}</AppText>
    </Press>
  );
}

const styles = StyleSheet.create({
  tile: {
    // Square, unless long texts need more.
    flexGrow: 1,
    minHeight: deviceWidth / 3 - space.m,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    padding: space.s,
    borderRadius: radius.m,
    overflow: 'hidden',
  },
  disc: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: font.tiny, textAlign: 'center' },
  name: { fontWeight: '700' },
});
