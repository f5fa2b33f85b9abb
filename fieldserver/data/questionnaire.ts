/** An answer that may be given: its type, its name, and the options of a drop-down list. */
type Given = [fieldSetting: string, name: string, list?: string[]];
const groups: Record<string, Record<string, Given[]>> = {
  'Khách mua': {
    'Khách mua sản phẩm nào?': [
      ['R', 'Tivi'],
      ['R', 'Tủ lạnh'],
      ['T', 'Model'],
    ],
    'Vì sao khách chọn?': [
      ['C', 'Giá tốt'],
      ['C', 'Thương hiệu'],
      ['C', 'Được tư vấn'],
    ],
    'Giá đã mua': [['N', 'Giá']],
    'Nguồn thông tin': [['L', 'Nguồn', ['Quảng cáo', 'Bạn bè', 'Trang web']]],
  },
  'Khách không mua': {
    'Vì sao khách không mua?': [
      ['R', 'Giá cao'],
      ['R', 'Hết hàng'],
    ],
    'Ngày khách hẹn quay lại': [['D', 'Ngày hẹn']],
  },
};

const listOf = (names: string[]) => JSON.stringify(names.map((name, index) => ({ id: index + 1, name })));

/** One line for each answer. */
export const questionItems = Object.entries(groups)
  .flatMap(([groupName, questions], group) =>
    Object.entries(questions).flatMap(([questionName, answers]) =>
      answers.map(([fieldSetting, name, list]) => ({
        requestId: 7,
        groupId: group + 1,
        groupName,
        questionName,
        name,
        fieldSetting,
        fieldValue: list && listOf(list),
      })),
    ),
  )
  .map((item, index) => ({ ...item, id: 101 + index }));
