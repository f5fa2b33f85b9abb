import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ItemFilter } from '@/components/chips/ItemFilter';
import { FieldHead } from '@/components/form/FieldHead';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { headcounts } from '@/storage/stores/headcounts';
import { space } from '@/Themes/tokens';
import type { StatusFilter } from './statuses';

interface Payload {
  itemFilter: StatusFilter;
  /** Hears of each choice: the list behind the sheet follows. */
  onFilter: (change: Partial<StatusFilter>) => void;
}

export function ActionFilter({ payload }: SheetProps<Payload>) {
  const [{ newest, headcount }, setFilter] = useState(payload.itemFilter);
  const filter = (change: Partial<StatusFilter>) => {
    setFilter((known) => ({ ...known, ...change }));
    payload.onFilter(change);
  };
  return (
    <View style={styles.filter}>
      <SheetTitle>Lọc theo</SheetTitle>
      <View style={styles.line}>
        <FieldHead title="Ngày báo cáo" icon="calendar-alt">
          <Button
            kind="quiet"
            icon={newest ? 'arrow-down' : 'arrow-up'}
            title={newest ? 'Mới nhất' : 'Cũ nhất'}
            onPress={() => filter({ newest: !newest })}
          />
        </FieldHead>
      </View>
      <ItemFilter
        title="Head Count Plan"
        names={headcounts}
        chosen={headcount}
        onChoose={(name) => filter({ headcount: name })}
      />
    </View>
  );
}

export const settingsSheet = 'statistical-setting';
registerSheet(settingsSheet, ActionFilter);

const styles = StyleSheet.create({
  filter: { gap: space.m, paddingBottom: space.l },
  line: { paddingHorizontal: space.l },
});
