import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isOn, listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { FittedText } from '@/core/view/FittedText';
import { Press } from '@/core/view/Press';
import { font, radius } from '@/Themes/tokens';
import { DetailsWindow } from '../../parts/DetailsWindow';
import { CardFrame } from '../cards/CardFrame';
import { type CardProps, details, within } from '../cards/card';
import { anyRow, useFigures } from '../cards/useFigures';
import { cellsOf, filledCell, hasNoWeek, type TargetRowItem, textOfCell } from './cells';
import { type InactiveStoreRow, ViewDetailDashboard } from './ViewDetailDashboard';

interface Props extends CardProps {
  /** The background colour of the cells. */
  bgViewItem?: string;
}

/** What was reached of each target by day, week and month. A tap on the day shows the stores that have sold nothing. */
export function DashBoardTargetMYR({ navigation, typeDashboard, viewHeight, bgViewItem }: Props) {
  const { data: rows = [], ...figures } = useFigures(typeDashboard, anyRow<TargetRowItem>);
  const [stores, setStores] = useState<InactiveStoreRow[]>();
  const [first] = rows;
  return (
    <>
      <CardFrame
        title={first?.title}
        figures={figures}
        onPress={() => navigation.navigate(first?.pageName || details)}
        style={within(viewHeight)}
      >
        <View style={styles.row}>
          <View style={styles.label} />
          {[first?.titleC1 || 'Ngày', first?.titleC2 || 'Tuần', first?.titleC3 || 'Tháng'].map((name, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: names of columns may repeat
            <AppText key={index} style={styles.head}>
              {name}
            </AppText>
          ))}
        </View>
        {rows.map((row, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: names of rows may repeat
          <UIByCate key={index} row={row} ground={bgViewItem} onStores={setStores} />
        ))}
      </CardFrame>
      <DetailsWindow of={stores} onClose={() => setStores(undefined)}>
        {(shown) => <ViewDetailDashboard stores={shown} />}
      </DetailsWindow>
    </>
  );
}

interface RowProps {
  row: TargetRowItem;
  ground?: string;
  onStores: (stores: InactiveStoreRow[]) => void;
}

export function UIByCate({ row, ground, onStores }: RowProps) {
  const { surface } = useColors();
  const stores = listIn<InactiveStoreRow>(row.listStoreInactive) ?? [];
  return (
    <View style={styles.row}>
      <AppText style={styles.label}>{row.titleRow}</AppText>
      {cellsOf(row).map((cell, column) => {
        const isMonth = column === 2;
        const backgroundColor = !isMonth && hasNoWeek(row) ? undefined : (ground ?? surface);
        const content = (
          <Content text={textOfCell(cell, isMonth, isOn(row.isHideTarget ?? null))} filled={filledCell(cell)} />
        );
        const look = [styles.cell, { backgroundColor }];
        if (column || !stores.length) {
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: the cells of a row stay in their places
            <View key={column} style={look}>
              {content}
            </View>
          );
        }
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the cells of a row stay in their places
          <Press key={column} onPress={() => onStores(stores)} style={look}>
            {content}
          </Press>
        );
      })}
    </View>
  );
}

function Content({ text, filled }: { text: string; filled: number | undefined }) {
  const { success } = useColors();
  return (
    <>
      {filled !== undefined && <View style={[styles.fill, { width: `${filled}%`, backgroundColor: success }]} />}
      {/* The text may break after the slash. */}
      <FittedText style={styles.figure}>{text.replace('/', '/\u200b')}</FittedText>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: '2%' },
  label: { width: '16%', fontSize: font.tiny },
  head: { width: '26%', fontSize: font.small, fontStyle: 'italic', textAlign: 'center' },
  cell: {
    width: '26%',
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.s,
    overflow: 'hidden',
  },
  fill: { ...StyleSheet.absoluteFill, right: undefined, borderRadius: radius.s, opacity: 0.4 },
  figure: { fontSize: 11, fontWeight: '700', textAlign: 'center' },
});
