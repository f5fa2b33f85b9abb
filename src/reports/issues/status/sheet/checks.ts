import { agrees, type Check, type Checks, online } from '@/core/checks/checks';
import type { Entry } from './entry';

interface Facts extends Entry {
  /** The number of unsent photos. */
  photos: number;
}

type Rule = [field: keyof Facts, text: string];
const hasGroup: Rule = ['groupIssueId', '- Chưa chọn loại vấn đề'];

/** Names everything that is missing. */
const isComplete =
  (rules: readonly Rule[]): Check<Facts> =>
  (facts) => {
    const missing = rules.filter(([field]) => !facts[field]);
    if (!missing[0]) return;
    return { title: 'Chú ý', text: missing.map(([, text]) => text).join('\n'), at: { field: missing[0][0] } };
  };

const isOnline = online('info', 'Vui lòng kiểm tra lại kết nối mạng, Sau đó gửi lại dữ liệu', 'Chú ý');
const agreesTo = (action: string) =>
  agrees('Tạo vấn đề', `Bạn có muốn ${action} dữ liệu đã khai báo như bên dưới không ?`, 'Có', 'Không');

export const creationChecks: Checks<Facts> = [
  isComplete([hasGroup, ['issueNote', '- Chưa nhập nội dung vấn đề'], ['photos', '- Chưa thêm hình ảnh vấn đề']]),
  isOnline,
  agreesTo('Tạo'),
];

export const updateChecks: Checks<Facts> = [
  isComplete([['statusIssueId', '- Chưa chọn trạng thái'], hasGroup]),
  isOnline,
  agreesTo('Cập nhật'),
];
