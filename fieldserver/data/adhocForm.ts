/** A possible answer in the ad-hoc form, which has questions of each kind. `nextStep` can skip questions. */
interface Item {
  id?: number;
  anwserType: number;
  anwserName?: string;
  nextStep?: number;
}
type Question = [questionName: string, items: Item[], more?: object];

const options = (anwserType: number, ...names: string[]): Item[] =>
  names.map((anwserName) => ({ anwserType, anwserName }));
const other = (anwserType: number): Item => ({ id: 99, anwserType, anwserName: 'Khác' });

const questions: Question[] = [
  [
    'Cửa hàng có khu trải nghiệm không?',
    [
      { anwserType: 5, anwserName: 'Có', nextStep: 2 },
      { anwserType: 5, anwserName: 'Không', nextStep: 4 },
      { anwserType: 5, anwserName: 'Cửa hàng đã đóng cửa', nextStep: 9999 },
    ],
    { required: true },
  ],
  ['Khu trải nghiệm có gì?', [...options(4, 'Tivi', 'Loa', 'Máy giặt'), other(4)], { required: true }],
  ['Mấy sản phẩm đang mở?', [{ anwserType: 3 }], { required: true, min: 1, max: 50 }],
  ['Tên quản lý cửa hàng', [{ anwserType: 1 }], { required: true }],
  ['Quản lý nói gì?', [{ anwserType: 2 }]],
  ['Ngày hẹn ghé lại', [{ anwserType: 6 }], { required: true, min: '2027-01-01' }],
  ['Hình khu trưng bày', [{ anwserType: 7 }], { required: true }],
  ['Hình mặt tiền', [{ anwserType: 8 }]],
  ['Cửa hàng mở cửa buổi nào?', options(10, 'Sáng', 'Chiều', 'Tối')],
  ['Địa chỉ giao hàng', [1, 2, 3, 4].map((id) => ({ id, anwserType: 11 })), { required: true }],
];

export const adhocForm = {
  title: 'Khảo sát khu trải nghiệm',
  subTitle: 'Mười câu hỏi',
  accessKey: 'EXPERIENCE',
  createDate: '2027-01-01T08:00:00',
  questions: questions.map(([questionName, items, more], index) => ({
    questionId: index + 1,
    questionName,
    required: false,
    min: null,
    max: null,
    indexRow: index + 1,
    anwserItem: items.map((item, index) => ({
      id: index + 1,
      anwserValue: '',
      ortherValue: '',
      nextStep: -1,
      ...item,
    })),
    ...more,
  })),
};
