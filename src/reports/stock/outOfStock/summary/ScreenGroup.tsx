import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';
import { ScreenWareType } from '../ScreenWareType';

/** A product, and for how long it has been out of stock. The first row also holds the titles of the columns. */
interface DetailRow {
  GroupList?: string | null;
  ProductName?: string | null;
  ProductCode?: string | null;
  OOSDays?: number | string | null;
  TitleGroup?: string | null;
  TitleModel?: string | null;
  TitleValue?: string | null;
}

/** The out-of-stock products from the statistics of a store. */
export function ScreenGroup({ navigation, route }: ScreenProps<{ dataDetails?: DetailRow[] } | undefined>) {
  const { light, grayLight, dark, primary } = useColors();
  const [search, setSearch] = useState('');
  const rows = route.params?.dataDetails ?? [];
  const { TitleGroup, TitleModel, TitleValue } = rows[0] ?? {};
  const { fill, ink } = filled(primary);
  return (
    <Page>
      <HeaderCustom title="Sản phẩm hết hàng" iconLeft="times" leftFunc={() => navigation.goBack()} />
      <ScreenWareType />
      <View style={styles.search}>
        <SearchField placeholder="Tìm kiếm sản phẩm" value={search} onChange={setSearch} />
      </View>
      <Line cells={[TitleGroup || 'Group', TitleModel || 'Model', TitleValue || 'OOSDays']} {...{ fill, ink }} />
      <GroupedList
        rows={rows}
        search={search}
        searchIn={['ProductName', 'ProductCode', 'GroupList']}
        renderRow={({ GroupList, ProductName, OOSDays }, index) => (
          <Line
            cells={[GroupList || '-', ProductName || '-', OOSDays]}
            fill={index % 2 ? grayLight : light}
            ink={dark}
          />
        )}
      />
    </Page>
  );
}

interface LineProps {
  cells: (string | number | null | undefined)[];
  fill: string;
  ink: string;
}

const Line = ({ cells, fill, ink }: LineProps) => (
  <View style={[styles.line, { backgroundColor: fill }]}>
    {widths.map((width, index) => (
      <AppText key={width} style={[styles.cell, { width, color: ink }]}>
        {cells[index]}
      </AppText>
    ))}
  </View>
);
const widths = ['20%', '50%', '30%'] as const;

const styles = StyleSheet.create({
  search: { padding: space.l },
  line: { flexDirection: 'row', paddingVertical: space.m },
  cell: { paddingHorizontal: space.s, fontSize: font.small },
});
