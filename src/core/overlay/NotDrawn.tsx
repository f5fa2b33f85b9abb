import { DialogCard } from './DialogCard';

/** In place of something above the screens that cannot be drawn. */
export const NotDrawn = ({ onClose }: { onClose: () => void }) => (
  <DialogCard title="Lỗi" text="Không hiển thị được nội dung này" buttons={[{ text: 'Đóng' }]} onPress={onClose} />
);
