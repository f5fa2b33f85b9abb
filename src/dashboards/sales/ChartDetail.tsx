import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { ScrollView, StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';

/** Each field is a column, except `HighLight`, the colour of the line. */
type DetailRecord = Record<string, unknown>;

interface Params {
  Detail?: readonly DetailRecord[];
  titlePage?: string;
}

/** Shows any records as a table, for example those behind a chart. The table is a little wider than the window. */
export function ChartDetail({ navigation, route }: ScreenProps<Params | undefined>) {
  const [{ Detail = [], titlePage = '' }] = useState(route.params ?? {});
  const { width } = useWindowDimensions();
  const { info } = useColors();
  const [first] = Detail;
  const { fill, ink } = filled(info);
  return (
    <Page>
      <HeaderCustom title={`Chi tiết${titlePage}`} leftFunc={navigation.goBack} />
      <ScrollView horizontal>
        <View style={{ width: inset + width / 2.7 + width / 1.5 }}>
          <FlashList
            data={Detail}
            ListHeaderComponent={
              first && (
                <Cells
                  cells={columnsOf(first)}
                  color={fill}
                  textStyle={{ color: ink, fontSize: font.small, textAlign: 'center' }}
                />
              )
            }
            renderItem={({ item }) => <RecordLine record={item} />}
          />
        </View>
      </ScrollView>
    </Page>
  );
}

const columnsOf = (record: DetailRecord) => Object.keys(record).filter((name) => name !== 'HighLight');

function RecordLine({ record }: { record: DetailRecord }) {
  const { dark, light } = useColors();
  const { HighLight } = record;
  const look = typeof HighLight === 'string' && HighLight ? filled(HighLight) : { fill: light, ink: dark };
  return (
    <Cells cells={columnsOf(record).map((name) => record[name])} color={look.fill} textStyle={{ color: look.ink }} />
  );
}

interface CellsProps {
  cells: readonly unknown[];
  color: string;
  textStyle: TextStyle;
}

function Cells({ cells, color, textStyle }: CellsProps) {
  const { width } = useWindowDimensions();
  const { grayLight } = useColors();
  return (
    <View style={[styles.line, { backgroundColor: color, borderColor: grayLight }]}>
      {cells.map((cell, index) => (
        <AppText
          // biome-ignore lint/suspicious/noArrayIndexKey: columns are identified by their index
          key={index}
          numberOfLines={3}
          style={[
            styles.cell,
            index ? { width: width / 1.5 / (cells.length - 1), textAlign: 'center' } : { width: width / 2.7 },
            textStyle,
          ]}
        >
          {typeof cell === 'object' ? '' : String(cell ?? '')}
        </AppText>
      ))}
    </View>
  );
}

const inset = 15;
const styles = StyleSheet.create({
  line: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: inset,
    paddingVertical: space.xs,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  cell: { fontSize: 12, fontWeight: '600' },
});
