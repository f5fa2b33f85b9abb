import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import type { ListRow } from '@/storage/queries/masterLists';
import { space, touch } from '@/Themes/tokens';
import { type NotedRow, toggledIn, withNote } from './rows';

interface Payload {
  title: string;
  rows: readonly ListRow[];
  chosen: readonly NotedRow[];
  isOpen: boolean;
  /** Called at every press and keystroke. */
  onChange: (chosen: NotedRow[]) => void;
}

function RowsSheet({ payload }: SheetProps<Payload>) {
  const { title, rows, isOpen, onChange } = payload;
  const { height } = useWindowDimensions();
  const [chosen, setChosen] = useState(payload.chosen);
  const change = (next: NotedRow[]) => {
    setChosen(next);
    onChange(next);
  };
  return (
    <View style={{ flexShrink: 1, height: height * 0.85 }}>
      <SheetTitle>{title}</SheetTitle>
      <GroupedList
        rows={rows}
        levels={[{ by: 'groupId', title: ({ groupName }) => groupName ?? '' }]}
        extraData={chosen}
        renderRow={(row) => (
          <RowCard
            name={row.name ?? ''}
            chosen={chosen.find(({ id }) => id === row.id)}
            isOpen={isOpen}
            onPress={() => change(toggledIn(chosen, { ...row, textValue: null }))}
            onNote={(text) => change(withNote(chosen, row, text))}
          />
        )}
      />
    </View>
  );
}

/** Lets the user choose rows of a list, and note something on each. */
export const chooseRows = registerSheet('notedRows', RowsSheet);

interface CardProps {
  name: string;
  chosen?: NotedRow;
  isOpen: boolean;
  onPress: () => void;
  /** Also chooses the row. */
  onNote: (text: string) => void;
}

function RowCard({ name, chosen, isOpen, onPress, onNote }: CardProps) {
  const { success, grey } = useColors();
  return (
    <Card style={styles.card}>
      <Press role="checkbox" aria-checked={!!chosen} disabled={!isOpen} onPress={onPress} style={styles.line}>
        <AppText style={styles.name}>{name}</AppText>
        <Icon name="check-circle" size={22} color={chosen ? success : grey} />
      </Press>
      <FormGroup
        multiline
        editable={isOpen}
        label={`${name}: ghi chú`}
        placeholder="Nhập ghi chú..."
        value={chosen?.textValue ?? ''}
        handleChangeForm={onNote}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginBottom: space.m },
  line: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.m },
  name: { flex: 1, fontWeight: '600' },
});
