import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { EmptyState } from '@/components/view/EmptyState';
import type { ListRow } from '@/storage/queries/masterLists';
import { space } from '@/Themes/tokens';

interface Payload {
  /** The name of the material. */
  title: string | null;
  reasons: readonly ListRow[];
  chosen: number | null | undefined;
  /** Called at every choice, and without a reason when a choice is taken back. */
  onChoose: (reason?: ListRow) => void;
  /** Another press on the chosen reason takes it back. The sheet stays open after a choice. */
  mayClear?: boolean;
}

function ReasonSheet({ payload, close }: SheetProps<Payload>) {
  const { title, reasons, onChoose, mayClear } = payload;
  const [chosen, setChosen] = useState(payload.chosen);
  const press = (reason: ListRow) => {
    const isTaken = mayClear && reason.id === chosen;
    setChosen(isTaken ? null : reason.id);
    onChoose(isTaken ? undefined : reason);
    if (!mayClear) close();
  };
  return (
    <>
      <SheetTitle>{title}</SheetTitle>
      {!reasons.length && <EmptyState text="Chưa có lý do" />}
      <ScrollView contentContainerStyle={styles.reasons}>
        {reasons.map((reason) => (
          <Button
            key={reason.id}
            title={reason.name ?? ''}
            chosen={reason.id === chosen}
            onPress={() => press(reason)}
            style={mayClear ? styles.half : styles.wide}
          />
        ))}
      </ScrollView>
    </>
  );
}

/** Asks why material is, or is not, in a store. */
export const chooseReason = registerSheet('ref_reasonPOP', ReasonSheet);

const styles = StyleSheet.create({
  reasons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.s,
    paddingHorizontal: space.l,
    paddingBottom: space.xl,
  },
  wide: { width: '100%' },
  half: { width: '48%' },
});
