import { agrees, type Checks, online, type Stop } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';

// Limits, texts and questions that many reports share.

/** The limits of prices and of bonuses. */
export const amount = { min: 10_000, step: 1000 };
export const bonus = { min: 1000, step: 1000 };

export const nothing: Stop = { text: 'Vui lòng làm báo cáo' };

interface Named {
  division: string | null;
  categoryName: string | null;
  productName: string | null;
}

/** Makes a refusal that names the product after the text. */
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

/** The last checks of many reports: the question to the user, then the test of the network. */
export const lastQuestion: Checks<unknown> = [sureToSend, online('toast')];
