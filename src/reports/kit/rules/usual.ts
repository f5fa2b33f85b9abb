import { agrees, type Checks, online, type Stop } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';

// What most reports say and ask.

/** What prices are, and what bonuses are. */
export const amount = { min: 10_000, step: 1000 };
export const bonus = { min: 1000, step: 1000 };

export const nothing: Stop = { text: 'Vui lòng làm báo cáo' };

interface Named {
  division: string | null;
  categoryName: string | null;
  productName: string | null;
}

/** Names a product behind what is wrong with it. */
export const ofProduct = (text: string) => {
  return <Row extends Named>({ division, categoryName, productName }: Row) => ({
    text: phrase`${text} Hãng: ${division}  - Loại : ${categoryName}  - sản phẩm: ${productName}`,
    title: 'Thông báo',
  });
};

/** The last question before a send, with the title and the buttons of a report. */
export const asksToSend = (title: string, yes?: string, no?: string) =>
  agrees(title, 'Sau khi gửi dữ liệu sẽ không thể điều chỉnh, Bạn có chắc chắn không ?', yes, no);
export const sureToSend = asksToSend('Chú ý');

/** How most reports end their checks. */
export const lastQuestion: Checks<unknown> = [sureToSend, online('toast')];
