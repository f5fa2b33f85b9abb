const pattern = (...key: string[]) =>
  JSON.stringify([{ key, value: key.map(() => null), newName: null, guiId: null, isUpload: 0, isShowAdd: 1 }]);

const limits = { unit: 'cm', note: null as string | null, minSizeLimit: 10, maxSizeLimit: 500, limitImage: 1 };
const shelf = { type: 'QK', ...limits, template: pattern('Dài', 'Rộng', 'Cao') };
const decoration = { type: 'DC', ...limits, limitImage: 0, template: pattern('Dài', 'Cao') };

/** The kinds of shelves and decoration that a store may have. */
export const decorItems = [
  { ...shelf, itemName: 'Kệ tivi', groupId: 1, groupName: 'Kệ chính', cate: 'Tivi', note: 'Tên kệ' },
  { ...shelf, itemName: 'Kệ phụ kiện', groupId: 2, groupName: 'Kệ phụ', cate: 'Tivi' },
  { ...shelf, itemName: 'Bục tủ lạnh', groupId: 3, groupName: 'Bục', cate: 'Tủ lạnh' },
  { ...decoration, itemName: 'Bảng hiệu', groupId: 2, groupName: 'Mặt tiền', cate: 'Ngoài trời' },
  { ...decoration, itemName: 'Hộp đèn', groupId: 2, groupName: 'Mặt tiền', cate: 'Ngoài trời' },
  { ...decoration, itemName: 'Ốp cột', groupId: 1, groupName: 'Trong cửa hàng', cate: 'Lối đi' },
].map((item, index) => ({ ...item, itemCode: `D${index + 1}` }));
