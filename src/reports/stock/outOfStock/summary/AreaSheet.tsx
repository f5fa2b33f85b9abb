import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { useAppState } from '@/core/state/store';
import { type AreaFilter, areaFields } from '@/stores/areas/areas';
import { FilterData, type KnownChoices } from '@/stores/areas/FilterData';
import { space } from '@/Themes/tokens';

interface Payload extends KnownChoices {
  area: AreaFilter;
  onChange: (area: AreaFilter) => void;
}

/** Narrows a summary to an area, a province and a district. */
function AreaSheet({ payload: { onChange, ...known }, close }: SheetProps<Payload>) {
  const { height } = useWindowDimensions();
  const reportId = useAppState((state) => state.kpiinfo.id);
  const [area, setArea] = useState(known.area);
  const change = (next: AreaFilter) => {
    setArea(next);
    onChange(next);
  };
  return (
    <View style={{ flexShrink: 1, height: height / 1.5 }}>
      <SheetTitle>Tìm kiếm</SheetTitle>
      <ScrollView>
        <FilterData {...known} reportId={reportId} fields={areaFields} area={area} onChange={change} />
      </ScrollView>
      <View style={styles.buttons}>
        <Button kind="quiet" icon="trash" title="Bỏ chọn" onPress={() => change({})} style={{ flex: 1 }} />
        <Button title="Xem" onPress={() => close()} style={{ flex: 1 }} />
      </View>
    </View>
  );
}

const show = registerSheet('oos-filter', AreaSheet);

/** Returns the chosen area, however the sheet was closed. */
export async function chooseArea(payload: Omit<Payload, 'onChange'>): Promise<AreaFilter> {
  let chosen = payload.area;
  const onChange = (area: AreaFilter) => {
    chosen = area;
  };
  await show({ ...payload, onChange });
  return chosen;
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: space.m, padding: space.l } });
