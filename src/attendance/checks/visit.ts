import { emit } from '@/core/events/events';
import { dayjs, today } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import { query } from '@/storage/database';
import { getIdMaxOverview } from '@/storage/photos/photoReads';
import type { Row, sellOut } from '@/storage/tables';
import type { MarkCheck } from './step';

export const salesAreSent: MarkCheck = async ({ settings, visit: { workId = null } }) => {
  if (settings.shopSO <= 0) return;
  const sales = await query<Row<typeof sellOut>>('SELECT * FROM sellOut WHERE workId = ?', [workId]);
  if (!sales.length) {
    const text = 'Vui lòng nhập sellout (Không bán được sản phẩm vui lòng chọn NoSell sau đó gửi lên hệ thống)';
    return { text, by: 'toast' };
  }
  if (sales.every(({ upload }) => upload === 1)) return;
  const text = 'Bạn có nhập sellout nhưng chưa gửi lên hết, Vui lòng vào lại báo cáo đẩy dữ liệu lên.';
  return { text, by: 'toast' };
};

/** `overviewIMG` 1 requires a picture of today. 2 accepts any picture, but the store must have a position, too. */
export const overviewIsTaken: MarkCheck = async ({ settings: { overviewIMG }, store }) => {
  if (overviewIMG !== 1 && overviewIMG !== 2) return;
  const ofToday = overviewIMG === 1;
  const isShown = ofToday ? store.imageUrl?.includes(String(today())) : store.imageUrl != null;
  const isPlaced = ofToday || (!!store.latitude && !!store.longitude);
  if (isPlaced && (isShown || (await getIdMaxOverview(store.shopId, today())).length)) return;
  return {
    text: 'Vui lòng chụp hình tổng quan cửa hàng trước khi chấm công.',
    by: 'proposal',
    next: () => emit('GO_OVERVIEW'),
  };
};

export const otherStoresAreLeft: MarkCheck = async ({ settings, visit: { shopId = 0, workDate = null } }) => {
  if (settings.shopNotCO <= 0) return;
  const stores = await AttendantAPI.countAttShopNotFinish({ shopId, workDate });
  const open = stores.find(({ countImage }) => countImage % 2);
  if (!open) return;
  const { shopName } = open;
  return {
    text: phrase`Vui lòng thực hiện checkout cửa hàng ${shopName} sau đó thực hiện tiếp checkin cửa hàng khác.`,
  };
};

export const visitIsLongEnough: MarkCheck = ({ settings: { constraintCOMinute: least, noteCO }, marks: [first] }) => {
  if (least <= 0 || !first?.photoTime) return;
  const end = dayjs(String(first.photoTime), 'YYYYMMDDHHmmss').add(least, 'minute');
  if (!dayjs().isBefore(end)) return;
  const text = `Tổng thời gian ghé thăm dưới ${least} phút.`;
  if (noteCO > 0) return { text, title: 'Thông báo', by: 'toast' };
  return {
    text: `${text} Vui lòng nhập lý do ở dưới đây sau đó check out.`,
    by: 'question',
    note: ['NOTE', 'Ghi chú thời gian ghé thăm'],
  };
};
