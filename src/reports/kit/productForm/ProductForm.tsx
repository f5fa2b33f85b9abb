import { type ContextType, type ReactElement, type ReactNode, use, useState } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { FaultPlace, isAbout, useOnFault } from '@/components/form/fault';
import { SearchField } from '@/components/form/SearchField';
import { GroupedList } from '@/components/list/GroupedList';
import type { Level } from '@/components/list/headed';
import { Tabs } from '@/components/tabs/Tabs';
import { EmptyState } from '@/components/view/EmptyState';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import { type CategoryTab, type FormRow, type TabChoice, tabsWith } from './categoryTabs';
import { type RowForm, RowFormContext } from './rowForm';
import { showTools, type Tool, ToolsButton } from './ToolsSheet';
import { type Filter, type Filters, type Fits, useShownRows } from './useShownRows';

interface Props<Row extends FormRow, Tab extends CategoryTab> extends RowForm<Row>, TabChoice {
  rows: readonly Row[];
  tabs: readonly Tab[];
  isEntered: (row: Row) => boolean;
  searchIn?: readonly (keyof Row)[];
  /** The filters that the tools offer, with their titles. */
  filters?: Partial<Record<Filter, string>>;
  /** Which rows are wrong or chosen, where there are filters for them. */
  fits?: Fits<Row>;
  levels?: readonly Level<Row>[];
  /** Called with the brand of a refused product, so that the caller shows that brand. */
  onBrand?: (brandId: number) => void;
  /** Without a search and tools. */
  isBare?: true;
  /** A category with at least this many rows ends with "Đã xem hết". */
  endFrom?: number;
  /** Emptying the search ends the filters, too. */
  searchEndsFilters?: boolean;
  /** Above the tabs. */
  top?: ReactNode;
  /** Above the products of a category, such as its note; `showAll` ends the search and the filters. */
  renderHead?: (tab: Tab, showAll: () => void) => ReactElement | false | undefined;
  /** `onlyEntered`: only products with entries are listed. */
  renderRow: (row: Row, index: number, onlyEntered: boolean) => ReactElement;
  /** What the tools offer beside the filters, for the category in view; `showAll` ends the filters. */
  tools?: (tab: Tab, showAll: () => void) => readonly Tool[];
  /** Floats over the products and replaces the tools. */
  renderMenu?: (tab: Tab | undefined, filters: Filters) => ReactNode;
}

const bySubCategory = [{ by: 'subCatId', title: (row: FormRow) => row.subCategory ?? '' }] as const;
const usualFilters = { entered: 'Xem dữ liệu đã nhập', empty: 'Xem dữ liệu chưa nhập' };
const icons = {
  entered: 'keyboard',
  empty: 'eraser',
  added: 'plus',
  wrong: 'exclamation-circle',
  chosen: 'check-square',
};

/** The products of a report by category, with the numbers that it asks for: searched, filtered, and entered. */
export function ProductForm<Row extends FormRow, Tab extends CategoryTab>(props: Props<Row, Tab>) {
  const { rows, isEntered, searchIn = ['productName'], filters = usualFilters, levels = bySubCategory } = props;
  const { onChange, onMark, canEdit, endFrom = 1 } = props;
  const form = { onChange, onMark, canEdit } as ContextType<typeof RowFormContext>;
  const { height } = useWindowDimensions();
  const fits = {
    entered: isEntered,
    empty: (row: Row) => !isEntered(row),
    added: ({ isAddProduct }: Row) => isAddProduct === 1,
    ...props.fits,
  };
  const filter = useShownRows(rows, { id: 'productId', searchIn, fits });
  const [index, setIndex] = useState(0);

  const tabs = tabsWith(props.tabs, filter.shown, props);
  const inView = tabs[index] ?? tabs.at(-1);
  const hasTools = !props.renderMenu && (!!props.tools || Object.keys(filters).length > 0);

  useOnFault(use(FaultPlace), (fault) => {
    const row = rows.find((one) => isAbout(fault, one, 'productId'));
    const category = fault.at.category;
    if (!row && !category) return;
    filter.showAll();
    const brandId = row?.divisionId ?? props.brandId;
    if (brandId) props.onBrand?.(brandId);
    const all = tabsWith(props.tabs, rows, props.onBrand ? { ...props, brandId } : props);
    const at = all.findIndex(({ own, tab }) => (row ? own.includes(row) : tab.categoryName === category));
    if (at >= 0) setIndex(at);
  });

  const search = (text: string) => {
    filter.setSearch(text);
    if (!text && props.searchEndsFilters) filter.showAll();
  };
  const openTools = () => {
    Keyboard.dismiss();
    const turns = Object.entries(filters).map(([name, title]): Tool => {
      const one = name as Filter;
      return { icon: icons[one], title, isOn: filter.isOn(one), onPress: (isOn) => filter.turn(one, isOn) };
    });
    void showTools([...turns, ...((inView && props.tools?.(inView.tab, filter.showAll)) ?? [])]);
  };
  return (
    <View style={styles.form}>
      {!props.isBare && (
        <View style={styles.top}>
          <View style={{ flex: 1 }}>
            <SearchField placeholder="Tìm kiếm sản phẩm" value={filter.search} onChange={search} />
          </View>
          {hasTools && <ToolsButton onPress={openTools} />}
        </View>
      )}
      {props.top}
      {rows.length === 0 || tabs.length === 0 ? (
        <EmptyState text="Không có sản phẩm" />
      ) : (
        <Tabs
          tabs={tabs}
          index={index}
          onIndex={setIndex}
          renderPage={({ own, tab }) => (
            <RowFormContext value={form}>
              <GroupedList
                rows={own}
                id="productId"
                levels={levels}
                header={
                  props.renderHead?.(tab, filter.showAll) || (levels.length ? undefined : <View style={styles.gap} />)
                }
                footer={
                  <AppText style={[styles.end, { paddingBottom: height / 2 }]}>
                    {own.length >= endFrom && 'Đã xem hết'}
                  </AppText>
                }
                empty="Không có sản phẩm"
                renderRow={(row, index) => props.renderRow(row, index, filter.isOn('entered'))}
              />
            </RowFormContext>
          )}
        />
      )}
      {props.renderMenu?.(inView?.tab, filter)}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  top: { flexDirection: 'row', alignItems: 'center', gap: space.s, padding: space.l, paddingBottom: space.s },
  gap: { height: space.m },
  end: { padding: space.l, textAlign: 'center' },
});
