import { chooseOption } from '@/components/pick/OptionSheet';
import { type Order, orders } from './choice';

type Tool = 'chosen' | 'clear' | Order;

export const tools: Record<Tool, { name: string; label?: string; icon: string }> = {
  chosen: { name: 'Các cửa hàng đã chọn', icon: 'check-circle' },
  clear: { name: 'Bỏ chọn tất cả', icon: 'times-circle' },
  ...orders,
};

/** Asks what to do with a list of stores, and gets what is done already; nothing when the sheet is closed. */
export const chooseTool = (...done: (Tool | undefined)[]) =>
  chooseOption({
    title: 'Công cụ lọc',
    options: (Object.keys(tools) as Tool[]).map((id) => ({ id, ...tools[id] })),
    chosen: done,
  });
