import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { phrase, plainFinder, searched } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { space, touch } from '@/Themes/tokens';
import { TableLine } from '../../parts/FigureTable';
import { cellOf, columnsOf, isEntered, type SynthesisHeader, type SynthesisRow, shareOfNames } from './columns';
import { showTools } from './ToolsSheet';

interface Props {
  dataSummary: readonly SynthesisRow[];
  dataHeader: Partial<SynthesisHeader>;
}

/** The products by category, with the columns that the server has chosen. */
export function DashboardDetailSynthesis({ dataSummary, dataHeader }: Props) {
  const { primary, grayLight, light } = useColors();
  const { width } = useWindowDimensions();
  const { fill, ink } = filled(primary);
  const [search, setSearch] = useState('');
  const [{ rows, isOnlyEntered }, setShown] = useState({ rows: dataSummary, isOnlyEntered: false });

  const find = (text: string) => {
    setSearch(text);
    setShown((shown) => ({ ...shown, rows: searched(dataSummary, text, ['ProductName'], plainFinder) }));
  };
  const showOnlyEntered = (isOn: boolean) =>
    setShown((shown) => ({
      isOnlyEntered: isOn,
      rows: isOn ? shown.rows.filter((row) => isEntered(row, dataHeader)) : dataSummary,
    }));

  const values = dataSummary.length ? columnsOf(dataHeader) : [];
  const names = shareOfNames(dataHeader);
  const columns = [
    { share: names },
    ...values.map(() => ({ share: (1 - names) / (Number(dataHeader.numColumn) || values.length) })),
  ];
  return (
    <>
      <View style={styles.tools}>
        <SearchField placeholder="Tìm kiếm sản phẩm" value={search} onChange={find} containerStyle={{ flex: 1 }} />
        <Press
          aria-label="Công cụ"
          onPress={() => void showTools({ isOnlyEntered, onTurn: showOnlyEntered })}
          style={styles.filter}
        >
          <Icon name="filter" size={18} />
        </Press>
      </View>
      <TableLine
        isWide
        columns={columns}
        cells={['Sản phẩm', ...values.map(({ title }) => title)]}
        textStyle={{ color: ink, fontWeight: '700' }}
        style={{ backgroundColor: fill }}
      />
      <GroupedList
        rows={rows}
        id="ProductName"
        levels={[
          {
            by: 'CategoryId',
            title: ({ CategoryId, CategoryName, SubCatName }) =>
              CategoryId && SubCatName !== null ? phrase`Ngành hàng : ${CategoryName}` : '',
          },
          { by: 'SubCatId', title: ({ SubCatName }) => SubCatName ?? '' },
        ]}
        renderRow={(row, index) => (
          <TableLine
            isWide
            columns={columns}
            cells={[row.ProductName, ...values.map(({ field }) => cellOf(row, field))]}
            style={{ backgroundColor: index % 2 ? grayLight : light }}
          />
        )}
        footer={<View style={{ height: width / 2 }} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: 'row', alignItems: 'center', paddingLeft: space.l, paddingVertical: space.s },
  filter: { width: touch + space.s, height: touch, alignItems: 'center', justifyContent: 'center' },
});
