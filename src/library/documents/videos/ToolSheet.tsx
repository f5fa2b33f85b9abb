import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import type { SectionKey } from './videos';

/** How the library looks. */
export interface Look {
  /** The videos of a section stand side by side. */
  isWide: boolean;
  key: SectionKey;
}

interface Payload {
  look: Look;
  onChange: (look: Look) => void;
}

interface Choice {
  title: string;
  icon: string;
  look: Partial<Look>;
}

const choices: Record<string, Choice[]> = {
  'Xem theo': [
    { title: 'Ngang', icon: 'grip-horizontal', look: { isWide: true } },
    { title: 'Dọc', icon: 'list', look: { isWide: false } },
  ],
  'Sắp xếp': [
    { title: 'Thời gian', icon: 'clock', look: { key: 'CreatedDate' } },
    { title: 'Chủ đề', icon: 'layer-group', look: { key: 'GroupName' } },
  ],
};

function ToolSheet({ payload }: SheetProps<Payload>) {
  const [look, setLook] = useState(payload.look);
  const choose = (part: Partial<Look>) => {
    const next = { ...look, ...part };
    setLook(next);
    payload.onChange(next);
  };
  return (
    <View style={styles.sheet}>
      {Object.entries(choices).map(([label, group]) => (
        <View key={label} style={styles.group}>
          <AppText role="heading" style={styles.label}>
            {label}
          </AppText>
          <View style={styles.buttons}>
            {group.map(({ title, icon, look: part }) => (
              <Button
                key={title}
                title={title}
                icon={icon}
                chosen={Object.entries(part).every(([name, value]) => look[name as keyof Look] === value)}
                onPress={() => choose(part)}
                style={styles.button}
              />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const show = registerSheet('ToolSheet', ToolSheet);

/** Opens the sheet. Every press changes the library behind it at once. */
export const askLook = (look: Look, onChange: Payload['onChange']) => void show({ look, onChange });

const styles = StyleSheet.create({
  sheet: { gap: space.l, padding: space.l },
  group: { gap: space.s },
  label: { fontWeight: '600' },
  buttons: { flexDirection: 'row', gap: space.s },
  button: { flex: 1 },
});
