import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { radius, space } from '@/Themes/tokens';
import { FigureTable } from '../../parts/FigureTable';
import { changesOf, type DisplayChangeRow } from './changes';

interface Props {
  data: readonly DisplayChangeRow[];
  /** Only the models of this group show. */
  groupName: string | null | undefined;
}

/** The models of which a store displays more or fewer than before. */
export function ScreenTableDetails({ data, groupName }: Props) {
  const { grayLight } = useColors();
  const { TitleGroup, TitleModel, TitlePW, TitleCW } = data[0] ?? {};
  return (
    <View style={[styles.frame, { borderColor: grayLight }]}>
      <AppText style={styles.title}>Danh sách SKU thay đổi</AppText>
      <FigureTable
        isShaded
        columns={[
          { field: 'GroupName', title: TitleGroup || 'Group', share: 1.5 },
          { field: 'ProductName', title: TitleModel || 'Model', share: 1.5, isName: true },
          { field: 'PastDisplay', title: TitlePW || 'PW' },
          { field: 'CurrentDisplay', title: TitleCW || 'Latest' },
        ]}
        rows={changesOf(data, groupName)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { padding: space.s, gap: space.xs, borderWidth: 1, borderRadius: radius.s },
  title: { fontWeight: '700', fontStyle: 'italic' },
});
