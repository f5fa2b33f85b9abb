import { chooseOption } from '@/components/pick/OptionSheet';
import { type Order, orders } from './choice';

type Tool = 'chosen' | 'clear' | Order;

export const tools: Record<Tool, { name: string; label?: string; icon: string }> = {
  chosen: { name: 'Các cửa hàng đã chọn', icon: 'check-circle' },
  clear: { name: 'Bỏ chọn tất cả', icon: 'times-circle' },
  ...orders,
};

/**
 * Asks how to filter or sort a list of stores. `done` marks what already applies. Undefined when the sheet is closed.
 */
export const chooseTool = (...done: (Tool | undefined)[]) =>
  chooseOption({
    title: 'Công cụ lọc',
    options: (Object.keys(tools) as Tool[]).map((id) => ({ id, ...tools[id] })),
    chosen: done,
  });
