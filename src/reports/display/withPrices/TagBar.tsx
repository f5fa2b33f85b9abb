/*
 * Shows a button for each kind of tag and opens a sheet to choose one. The button gives the sheet
 * the tags of its kind, the current id and a `choose` callback. A choice goes through `share`,
 * which changes the rows of the report and saves the id, and the new colour then comes back to the
 * button through `row`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { useLoaded } from '@/core/view/useLoaded';
import { type DisplayedProduct, getListTagPOP, uploadDisplayPOP } from '@/storage/display/products';
import type { ListRow } from '@/storage/queries/masterLists';
import { namedColor } from '@/Themes/palettes';
import { radius, space, touch } from '@/Themes/tokens';
import type { useDisplayRows } from '../frame/useDisplayRows';

/**
 * `mode` finds the list among the loaded tags. `column` names both the row's field for the id and
 * the column given to uploadDisplayPOP, and `color` names the row's field for the colour. With `as
 * const` these stay literal types, so they can index a row.
 */
const kinds = [
  { mode: 'POP', title: 'POP', column: 'tagPOPId', color: 'popColor' },
  { mode: 'Display', title: 'Trưng bày', column: 'tagDisplayId', color: 'displayColor' },
] as const;

interface Props {
  /** Any row of the visit: all of them hold the tags. */
  row: DisplayedProduct | undefined;
  isOpen: boolean;
  share: ReturnType<typeof useDisplayRows>['share'];
}

/** The two tags of a report, each in its colour. */
export function TagBar({ row, isOpen, share }: Props) {
  const visit = useAppState((state) => state.workinfo);
  const colors = useColors();
  const { data: tags } = useLoaded(getListTagPOP);
  return (
    <View style={styles.bar}>
      {kinds.map(({ mode, title, column, color }) => {
        // If there is no row or namedColor finds no colour, the button takes the primary one. The
        // ink is derived from the same fill, so text and icon change with it.
        const { fill, ink } = filled(namedColor(row?.[color], colors) ?? colors.primary);
        // The tag is for the whole report, so the condition accepts every row. The colour is set
        // along with the id because the button is painted from the row, but only the id is given
        // to uploadDisplayPOP.
        const choose = ({ id, isColor }: ListRow) =>
          share(
            () => true,
            { [column]: id, [color]: isColor },
            () => uploadDisplayPOP(id, column, visit),
          );
        // Until the tags are loaded, the sheet opens with an empty list.
        return (
          <Press
            key={mode}
            disabled={!isOpen}
            onPress={() => chooseTag({ dataTag: tags?.[mode] ?? [], title, chosen: row?.[column], choose })}
            style={[styles.tag, { backgroundColor: fill }]}
          >
            <Icon name="tag" size={16} color={ink} />
            <AppText style={{ color: ink, fontWeight: '600' }}>{title}</AppText>
          </Press>
        );
      })}
    </View>
  );
}

interface TagChoice {
  dataTag: ListRow[];
  title: string;
  /**
   * The id at the moment of opening. The sheet does not follow later changes of the row through
   * it.
   */
  chosen?: number | null;
  choose: (tag: ListRow) => void;
}

function TagAction({ payload: { dataTag, title, choose, ...payload } }: SheetProps<TagChoice>) {
  const colors = useColors();
  // A state of its own lets the check mark move at once, since the payload still holds the old id
  // after a choice.
  const [chosen, setChosen] = useState(payload.chosen);
  return (
    <ScrollView contentContainerStyle={styles.sheet}>
      <SheetTitle>{title}</SheetTitle>
      {dataTag.map((tag) => (
        <Press
          key={tag.id}
          role="radio"
          aria-checked={tag.id === chosen}
          onPress={() => {
            setChosen(tag.id);
            // The sheet is not closed here, so the user can press another tag, and each press is
            // saved.
            choose(tag);
          }}
          style={[styles.row, { borderColor: colors.surface }]}
        >
          <View style={[styles.dot, { backgroundColor: namedColor(tag.isColor, colors) }]} />
          <AppText style={{ flex: 1 }}>{tag.name}</AppText>
          {tag.id === chosen && <Icon name="check" size={16} color={colors.accent} />}
        </Press>
      ))}
    </ScrollView>
  );
}

/**
 * Registered once, when the module loads. TagBar stands above this line but uses the function only
 * on a press, when it has long been assigned.
 */
const chooseTag = registerSheet('displayTags', TagAction);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: space.m, paddingHorizontal: space.l, paddingBottom: space.s },
  tag: {
    flex: 1,
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    borderRadius: radius.m,
  },
  sheet: { paddingHorizontal: space.l, paddingBottom: space.l },
  row: { minHeight: touch + space.s, flexDirection: 'row', alignItems: 'center', gap: space.m, borderTopWidth: 1 },
  dot: { width: 16, height: 16, borderRadius: 8 },
});
