import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { ColorRand } from '@/Themes/colors';
import { font, space } from '@/Themes/tokens';

interface Props {
  row: MenuItem;
  index: number;
  onPress: () => void;
}

export function MenuRow({ row, index, onPress }: Props) {
  const colors = useColors();
  const color = ColorRand(index);
  return (
    <Press onPress={onPress} style={styles.row}>
      <View style={[styles.disc, { backgroundColor: `${color}33` }]}>
        <Icon name={row.iconName ?? ''} type={row.iconType} size={28} color={color} />
      </View>
      <View style={[styles.texts, { borderColor: colors.surface }]}>
        <View style={{ flex: 1 }}>
          <AppText style={styles.title}>{row.menuNameVN}</AppText>
          {!!row.menuName && <AppText style={[styles.note, { color: colors.greylight }]}>{row.menuName}</AppText>}
        </View>
        <Icon name="arrow-right" size={12} color={colors.placeholderText} />
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 68, flexDirection: 'row', alignItems: 'center', gap: space.m, paddingLeft: space.l },
  disc: { width: 52, height: 52, borderRadius: 26, alignItems: 'center', justifyContent: 'center' },
  texts: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingVertical: space.m,
    paddingRight: space.l,
    borderBottomWidth: 1,
  },
  title: { fontWeight: '600' },
  note: { fontSize: font.small, marginTop: 2 },
});
