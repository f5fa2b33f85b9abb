import { StyleSheet, View } from 'react-native';
import { pickOne } from '@/components/pick/PickSheet';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLetterScale } from '@/core/view/fitted';
import { ChosenField } from '@/inputs/ChosenField';
import { font, space } from '@/Themes/tokens';
import { loadCategory, loadCompetitor, loadSubCat, type Picks, picked } from './picks';

const levels = {
  brand: { label: 'Hãng', load: loadCompetitor },
  category: { label: 'Ngành hàng', load: loadCategory },
  subCategory: { label: 'Loại', load: loadSubCat },
};

interface Props {
  picks: Picks;
  onPick: (picks: Picks) => void;
  /** The levels that can be picked. Default: all three. */
  offered?: readonly (keyof Picks)[];
}

/** Narrows a list of products by brand, then category, then sub-category. */
export function ProductPicks({ picks, onPick, offered = ['brand', 'category', 'subCategory'] }: Props) {
  const { greylight } = useColors();
  const minWidth = 100 * useLetterScale();
  const choose = async (level: keyof Picks) => {
    const { label, load } = levels[level];
    const entry = await pickOne({
      title: label,
      rows: await load(picks),
      id: 'name',
      name: 'name',
      chosen: [picks[level]],
    });
    if (entry) onPick(picked[level](picks, entry.name ?? ''));
  };
  return (
    <View style={styles.picks}>
      {offered.map((level) => (
        <View key={level} style={[styles.pick, { minWidth }]}>
          <AppText style={[styles.label, { color: greylight }]}>{levels[level].label}</AppText>
          <ChosenField isOpen text={picks[level]} hint={levels[level].label} onPress={() => choose(level)} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  picks: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  pick: { flex: 1, gap: 2 },
  label: { fontSize: font.small },
});
