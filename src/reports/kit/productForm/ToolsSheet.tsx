import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { radius, space, touch } from '@/Themes/tokens';

export interface Tool {
  icon: string;
  title: string;
  /** The tool deletes something. */
  isDangerous?: true;
  /** Only for a filter: whether it is on when the sheet opens. */
  isOn?: boolean;
  /** A filter gets its new state. Any other tool closes the sheet, except when it returns false. */
  onPress: (isOn: boolean) => unknown;
}

/** The tools of a form, such as filters. */
function ToolsSheet({ payload: tools, close }: SheetProps<readonly Tool[]>) {
  return (
    <ScrollView contentContainerStyle={styles.sheet}>
      <SheetTitle>Công cụ</SheetTitle>
      {tools.map((tool) => (
        <ToolRow key={tool.title} tool={tool} close={close} />
      ))}
    </ScrollView>
  );
}

export const showTools = registerSheet('formTools', ToolsSheet);

function ToolRow({ tool: { icon, title, isDangerous, ...tool }, close }: { tool: Tool; close: () => void }) {
  const { success, danger, light, surface } = useColors();
  const ink = readable(success, light);
  const [isOn, setOn] = useState(tool.isOn);
  const press = async () => {
    if (isOn === undefined) return (await tool.onPress(true)) !== false && close();
    setOn(!isOn);
    tool.onPress(!isOn);
  };
  return (
    <Press
      role={isOn === undefined ? 'button' : 'checkbox'}
      aria-checked={isOn}
      onPress={() => void press()}
      style={[styles.row, { borderColor: isOn ? ink : surface, backgroundColor: light }]}
    >
      <Icon name={icon} size={18} color={isDangerous ? danger : ink} />
      <AppText style={styles.title}>{title}</AppText>
      {isOn && <Icon name="check" size={16} color={ink} />}
    </Press>
  );
}

/** The button that opens the tools. */
export function ToolsButton({ onPress }: { onPress: () => void }) {
  const { light, surface } = useColors();
  return (
    <Press
      aria-label="Công cụ"
      onPress={onPress}
      style={[styles.button, { backgroundColor: light, borderColor: surface }]}
    >
      <Icon name="ellipsis-v" size={18} />
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    width: touch,
    height: touch,
    borderRadius: touch / 2,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  sheet: { gap: space.s, paddingHorizontal: space.l, paddingBottom: space.l },
  row: {
    minHeight: touch + space.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  title: { flex: 1, fontWeight: '600' },
});
