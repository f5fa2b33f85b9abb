import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps, showSheet } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { removeDuplicate } from '@/core/format/lists';
import { ToastError } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { type AreaFilterRow, DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { space } from '@/Themes/tokens';
import { type AreaFilter, areaFields, offered } from './areas';

interface Payload {
  area: AreaFilter;
  /** Those that an earlier opening has loaded. */
  choices: AreaFilterRow[] | undefined;
  onChoices: (rows: AreaFilterRow[]) => void;
  onChange: (area: AreaFilter) => void;
}

async function choicesOf(reportId: number | null | undefined) {
  let found: AreaFilterRow[] | undefined;
  await DashboardAPI.GetListFilter(reportId, (rows, error) => {
    if (error) ToastError(error);
    else found = rows;
  });
  return found;
}

/** Narrows a summary to an area, a province and a district; each choice leaves what belongs to it. */
function FilterData({ payload, close }: SheetProps<Payload>) {
  const { height } = useWindowDimensions();
  const reportId = useAppState((state) => state.kpiinfo.id);
  const [area, setArea] = useState(payload.area);
  const { data: choices = [], isLoading } = useLoaded(async () => {
    const rows = payload.choices ?? (await choicesOf(reportId));
    if (rows?.length) payload.onChoices(rows);
    return rows;
  });
  const change = (next: AreaFilter) => {
    setArea(next);
    payload.onChange(next);
  };
  const rows = offered(choices, area);
  return (
    <View style={{ flexShrink: 1, height: height / 1.5 }}>
      <SheetTitle>Tìm kiếm</SheetTitle>
      {isLoading && <ActivityIndicator />}
      <ScrollView contentContainerStyle={styles.groups}>
        {areaFields.map(([field, title]) => {
          const chips = removeDuplicate(rows, field).flatMap((row) => {
            const name = row[field];
            return name ? [{ id: name, name }] : [];
          });
          const chosen = area[field];
          return (
            chips.length > 0 && (
              <View key={field}>
                <AppText style={styles.title}>{title}</AppText>
                <ChipBar
                  chips={chips}
                  chosen={chosen ? [chosen] : []}
                  onPress={({ name }) => change({ ...area, [field]: name === chosen ? null : name })}
                />
              </View>
            )
          );
        })}
      </ScrollView>
      <View style={styles.buttons}>
        <Button kind="quiet" icon="trash" title="Bỏ chọn" onPress={() => change({})} style={{ flex: 1 }} />
        <Button title="Xem" onPress={() => close()} style={{ flex: 1 }} />
      </View>
    </View>
  );
}

const id = 'oos-filter';
registerSheet(id, FilterData);

/** Answers the choice, however the sheet was closed. */
export async function chooseArea(payload: Omit<Payload, 'onChange'>): Promise<AreaFilter> {
  let chosen = payload.area;
  const onChange = (area: AreaFilter) => {
    chosen = area;
  };
  await showSheet(id, { ...payload, onChange });
  return chosen;
}

const styles = StyleSheet.create({
  groups: { gap: space.m, paddingBottom: space.l },
  title: { fontWeight: '700', paddingHorizontal: space.l },
  buttons: { flexDirection: 'row', gap: space.m, padding: space.l },
});
