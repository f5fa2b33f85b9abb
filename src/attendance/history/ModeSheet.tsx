import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';
import type { Mode } from './groups';

interface Payload {
  mode: Mode;
  onMode: (mode: Mode) => void;
}

const buttons: [Mode, string][] = [
  ['EMPLOYEE', 'Theo nhân viên'],
  ['STORE', 'Theo cửa hàng'],
];

/** Stays open, so that the user can compare. */
function ViewFilterSheet({ payload }: SheetProps<Payload>) {
  const [mode, setMode] = useState(payload.mode);
  const choose = (next: Mode) => {
    setMode(next);
    payload.onMode(next);
  };
  return (
    <View style={styles.sheet}>
      <SheetTitle>Chế độ xem</SheetTitle>
      <View style={styles.buttons}>
        {buttons.map(([one, title]) => (
          <Button key={one} title={title} chosen={one === mode} onPress={() => choose(one)} style={styles.button} />
        ))}
      </View>
    </View>
  );
}

export const askMode = registerSheet('historyMode', ViewFilterSheet);

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: space.l, paddingBottom: space.l },
  buttons: { flexDirection: 'row', gap: space.m },
  button: { flex: 1 },
});
