/*
 * Shows the products of a report in one tab for each category, with a search field and a button
 * for the tools above them. Rows are first narrowed by the search and the filters, then grouped by
 * category name, and each tab lists its group as product cards. The search, the filters and the
 * tab in view are held here, while the numbers belong to the caller: cards report changes through
 * `onChange` and `onMark`, and the caller gives back new rows.
 */
import { type ReactElement, useState } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import type { AmountRule } from '@/components/number/rules';
import { Tabs } from '@/components/tabs/Tabs';
import { groupedBy } from '@/core/format/lists';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space, touch } from '@/Themes/tokens';
import type { ListInput } from '../rules/entries';
import { moneyRule } from '../rules/fields';
import { ProductCard, type ProductRow } from './ProductCard';
import { showTools, type Tool } from './ToolsSheet';
import { useShownRows } from './useShownRows';

export interface FormRow extends ProductRow {
  /**
   * Must equal the `categoryName` of a tab, since that alone decides where the row appears; a row
   * that matches no tab is not shown.
   */
  categoryName: string | null;
  subCatId: number | null;
  subCategory: string | null;
}

export interface CategoryTab {
  categoryId: number | null;
  categoryName: string | null;
}

interface Props<Row extends FormRow, Tab extends CategoryTab> {
  rows: readonly Row[];
  tabs: readonly Tab[];
  fields: readonly ListInput[];
  /**
   * Tells the filters which rows count as entered; each report decides that for itself.
   */
  isEntered: (row: Row) => boolean;
  /** Whether the numbers of a row may be changed; those of rows that are not sent unless given. */
  isOpen?: (row: Row) => boolean;
  /**
   * The rule for amounts of money when a field is left; without it, `moneyRule()` applies with its
   * least amount of 1000.
   */
  money?: AmountRule;
  onChange: (row: Row, values: Partial<Row>) => void;
  /**
   * Takes the error mark of a money field, named after its column: for `price` it is `priceError`,
   * 1 when refused and 0 when right again.
   */
  onMark: (row: Row, values: object) => void;
  /** Above the products of a category, such as its note. */
  renderHead?: (tab: Tab, rows: readonly Row[]) => ReactElement;
  /** Below the numbers of a product. */
  renderMore?: (row: Row) => ReactElement;
  /** What the tools offer beside the filters, for the category in view. */
  tools?: (tab: Tab) => readonly Tool[];
}

/**
 * Within a category, rows are grouped by the id of the subcategory and titled by its name, or by
 * nothing when it has none.
 */
const levels = [{ by: 'subCatId', title: (row: FormRow) => row.subCategory ?? '' }] as const;
/**
 * Rows without an `upload` mark count as unsent, so they can be edited.
 */
const isUnsent = ({ upload }: ProductRow) => upload !== 1;

/** The products of a report by category, with the numbers that it asks for: searched, filtered, and entered. */
export function ProductForm<Row extends FormRow, Tab extends CategoryTab>(props: Props<Row, Tab>) {
  const { rows, tabs, fields, isEntered, isOpen = isUnsent, money = moneyRule(), onChange, onMark } = props;
  // Half the window's height goes below the last product, so that it can be scrolled well up the
  // screen.
  const { height } = useWindowDimensions();
  const filter = useShownRows(rows, { id: 'productId', searchIn: 'productName', isEntered });
  // The place of the tab in view, in `tabs` and in `shownTabs` alike.
  const [index, setIndex] = useState(0);

  const byCategory = groupedBy(filter.shown, 'categoryName');
  // Tabs stay even when the search leaves them empty. That keeps both lists in the same order and
  // length, so `index` means the same category in each.
  const shownTabs = tabs.map((tab) => {
    const own = byCategory.get(tab.categoryName) ?? [];
    // The title counts the rows left by search and filters: with 12 products, 3 of them found, it
    // ends in (3). The key leaves the count out, so a tab keeps its identity while the user
    // searches.
    return { key: `${tab.categoryId} ${tab.categoryName}`, title: `${tab.categoryName}(${own.length})`, own, tab };
  });
  // Built on each render, so that the switches show the present state of the filters.
  const filters: Tool[] = [
    {
      icon: 'keyboard',
      title: 'Xem dữ liệu đã nhập',
      isOn: filter.isOn('entered'),
      onPress: (isOn) => filter.turn('entered', isOn),
    },
    {
      icon: 'eraser',
      title: 'Xem dữ liệu chưa nhập',
      isOn: filter.isOn('empty'),
      onPress: (isOn) => filter.turn('empty', isOn),
    },
  ];
  const openTools = () => {
    Keyboard.dismiss();
    // Undefined when there are no tabs, or when the list has become shorter than `index`; the
    // sheet then offers the filters alone.
    const shown = tabs[index];
    // The filters come first, then what the report adds for the category in view.
    showTools([...filters, ...((shown && props.tools?.(shown)) ?? [])]);
  };
  return (
    <View style={styles.form}>
      <View style={styles.top}>
        <View style={{ flex: 1 }}>
          <SearchField placeholder="Tìm kiếm sản phẩm" value={filter.search} onChange={filter.setSearch} />
        </View>
        <ToolsButton onPress={openTools} />
      </View>
      {rows.length > 0 && tabs.length > 0 && (
        <Tabs
          tabs={shownTabs}
          index={index}
          onIndex={setIndex}
          renderPage={({ own, tab }) => (
            <GroupedList
              rows={own}
              levels={levels}
              header={props.renderHead?.(tab, own)}
              footer={<AppText style={[styles.end, { paddingBottom: height / 2 }]}>Đã xem hết</AppText>}
              empty="Không có sản phẩm"
              renderRow={(row, place) => (
                <ProductCard
                  row={row}
                  index={place}
                  total={own.length}
                  fields={fields}
                  isOpen={isOpen(row)}
                  money={money}
                  onChange={onChange}
                  onMark={onMark}
                >
                  {props.renderMore?.(row)}
                </ProductCard>
              )}
            />
          )}
        />
      )}
    </View>
  );
}

function ToolsButton({ onPress }: { onPress: () => void }) {
  const { light, surface } = useColors();
  return (
    <Press
      aria-label="Công cụ"
      onPress={onPress}
      style={[styles.tools, { backgroundColor: light, borderColor: surface }]}
    >
      <Icon name="ellipsis-v" size={18} />
    </Press>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  top: { flexDirection: 'row', alignItems: 'center', gap: space.s, padding: space.l, paddingBottom: space.s },
  tools: {
    width: touch,
    height: touch,
    borderRadius: touch / 2,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  end: { padding: space.l, textAlign: 'center' },
});
