const options = (...names: [value: string, shown: string][]) =>
  JSON.stringify(names.map(([ItemName, ItemNameVN], index) => ({ ItemId: index + 1, ItemName, ItemNameVN })));

export const auditItems = [
  { groupId: 1, kpI1: 1, productNameVN: 'Tên quản lý cửa hàng', unit: null },
  { groupId: 1, kpI1: 2, productNameVN: 'Lượt khách trong ngày', unit: 'Số khách' },
  {
    groupId: 2,
    kpI1: 3,
    productNameVN: 'Vị trí trưng bày',
    listItem: options(['FRONT', 'Mặt tiền'], ['AISLE', 'Lối đi chính'], ['BACK', 'Cuối cửa hàng']),
  },
  { groupId: 2, kpI1: 3, productNameVN: 'Có bảng giá', listItem: options(['Yes', 'Có'], ['No', 'Không']) },
  { groupId: 3, kpI1: 2, productNameVN: 'Số nhân viên tư vấn', unit: null },
].map((item) => ({ posmValue: null, upload: 0, ...item }));
