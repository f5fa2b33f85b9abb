import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps, showSheet } from '@/components/sheets/sheets';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space } from '@/Themes/tokens';
import { type Order, orders } from './choice';

export type Tool = 'chosen' | 'clear' | Order;

/** Two orders look alike but for their icons, which a screen reader does not tell: it says the way. */
export const tools: Record<Tool, { name: string; way?: string; icon: string }> = {
  chosen: { name: 'Các cửa hàng đã chọn', icon: 'check-circle' },
  clear: { name: 'Bỏ chọn tất cả', icon: 'times-circle' },
  ...orders,
};

/** Gets those that are on. */
function ToolSheet({ payload: on, close }: SheetProps<readonly (Tool | undefined)[], Tool>) {
  const { accent, dark, grayLight } = useColors();
  return (
    <>
      <SheetTitle>Công cụ lọc</SheetTitle>
      <ScrollView contentContainerStyle={styles.tools}>
        {(Object.keys(tools) as Tool[]).map((tool) => {
          const isOn = on.includes(tool);
          const color = isOn ? accent : dark;
          const { name, way, icon } = tools[tool];
          return (
            <Press
              key={tool}
              aria-label={way && `${name} ${way}`}
              aria-pressed={isOn}
              onPress={() => close(tool)}
              style={[styles.tool, { borderColor: grayLight }]}
            >
              <Icon name={icon} size={18} color={color} />
              <AppText style={[styles.name, { color }, isOn && { fontWeight: '700' }]}>{name}</AppText>
              {isOn && <Icon name="check" size={16} color={accent} />}
            </Press>
          );
        })}
      </ScrollView>
    </>
  );
}
registerSheet('storeTools', ToolSheet);

/** Asks what to do with a list of stores; nothing when the sheet is closed. */
export const chooseTool = (...on: (Tool | undefined)[]) => showSheet<Tool>('storeTools', on);

const styles = StyleSheet.create({
  tools: { paddingHorizontal: space.l, paddingBottom: space.l },
  tool: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  name: { flex: 1 },
});
