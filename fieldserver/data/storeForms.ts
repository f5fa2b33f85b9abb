// The two forms about a store. Their fields have the same members, and mean different things by them.

const groups = { 1: 'Liên hệ', 2: 'Mặt bằng' };
type Group = keyof typeof groups;
const inGroup = (groupId: Group, itemName: string) => ({ groupId, groupName: groups[groupId], itemName });

const choices = (...names: string[]) => JSON.stringify(names.map((Name, index) => ({ Id: index + 1, Name })));
const floors = choices('Tầng trệt', 'Một lầu', 'Nhiều lầu');

/** `ref_Code` is the kind, `ref_Name` the member of the store's record. */
const visited = (group: Group, itemName: string, ref_Code: string, ref_Name: string, more?: object) => ({
  ...inGroup(group, itemName),
  ref_Code,
  ref_Name,
  decimalValue: 0,
  ...more,
});

export const visitedStoreForm = [
  visited(1, 'Người liên hệ', 'text', 'contactNameVN', { textValue: 'Họ và tên' }),
  visited(1, 'Số điện thoại', 'phone', 'phone', { numberValue: 11 }),
  visited(1, 'Email', 'text', 'email'),
  visited(2, 'Diện tích (m²)', 'number', 'storeSize'),
  visited(2, 'Mặt tiền (m)', 'number', 'frontage', { decimalValue: 1 }),
  visited(2, 'Số tầng', 'selected', 'floors', { filterList: floors }),
  visited(2, 'Địa chỉ', 'address', 'regionID'),
];

/** `ref_Code` is the member of the store's record, and a flag names the kind. */
const managed = (group: Group, itemName: string, ref_Code: string, more?: object) => ({
  ...inGroup(group, itemName),
  ref_Code,
  ...more,
});

export const managedStoreForm = [
  managed(1, 'Tên cửa hàng', 'shopName', { textValue: 1, ref_Id: 1 }),
  managed(1, 'Số điện thoại', 'phone', { textValue: 1 }),
  managed(2, 'Diện tích (m²)', 'storeSize', { numberValue: 1 }),
  managed(2, 'Số tầng', 'floors', { selectValue: 1, filterList: floors }),
  managed(2, 'Có chỗ giữ xe', 'hasParking'),
];
