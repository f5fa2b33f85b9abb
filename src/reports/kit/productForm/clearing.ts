import { confirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import type { Tool } from './ToolsSheet';

interface Clearing {
  title: string;
  /** The question before it: its title, its text and the two answers. */
  ask: Parameters<typeof confirm>;
  isSent?: boolean;
  clear: () => Promise<unknown>;
}

/** The tool that empties what was entered, if the user agrees. */
export const clearing = ({ title, ask, isSent, clear }: Clearing): Tool => ({
  icon: 'trash',
  title,
  isDangerous: true,
  onPress: async () => {
    if (isSent) return ToastError('Dữ liệu đã được gửi lên hệ thống bạn không thể xóa!');
    if (!(await confirm(...ask))) return false;
    await clear();
  },
});

export const askToClear = (what = ''): Clearing['ask'] => [
  'Chú ý',
  `Bạn có chắc chắn muốn xóa hết dữ liệu ${what}đã nhập ?`,
  'Ok',
  'Huỷ',
];
