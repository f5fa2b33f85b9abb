import { DialogCard } from './DialogCard';

/** Replaces a sheet, a dialog or a window's page that failed to render. */
export const NotDrawn = ({ onClose }: { onClose: () => void }) => (
  <DialogCard title="Lỗi" text="Không hiển thị được nội dung này" buttons={[{ text: 'Đóng' }]} onPress={onClose} />
);
