/** The reports whose rows or photo groups the server decides, by their menu id. */

const visitReport = [
  { ItemId: 1, GroupName: 'Cửa hàng', ItemName: 'Số nhân viên có mặt', Code: 'NUMBER', isRequired: 1 },
  { ItemId: 2, GroupName: 'Cửa hàng', ItemName: 'Số khách trong giờ', Code: 'NUMBER', isRequired: 1 },
  { ItemId: 3, GroupName: 'Trưng bày', ItemName: 'Số mẫu đang trưng bày', Code: 'NUMBER', isRequired: 1 },
  { ItemId: 4, GroupName: 'Trưng bày', ItemName: 'Ghi chú', Code: 'TEXT', isRequired: 0 },
].map((row) => ({ ...row, ItemValue: null }));

const reportRows: Record<number, object[]> = { 202: visitReport };

/** The empty rows of a report. */
export const rowsOf = (reportId: number) => reportRows[reportId] ?? [];

const group = (code: string, nameVN: string, numberIMG: number) => ({ code, nameVN, numberIMG });

/** The photo groups that a report asks for at every store. */
const photoRows = [
  { id: 1, name: 'Mặt tiền', code: 'FRONT', isRequired: 2, filterList: [group('SIGN', 'Bảng hiệu', 1)] },
  {
    id: 2,
    name: 'Khu trải nghiệm',
    descriptionName: 'Thấy rõ bảng giá',
    code: 'ZONE',
    isRequired: 2,
    filterList: [group('LEFT', 'Bên trái', 1), group('RIGHT', 'Bên phải', 1)],
  },
  { id: 3, name: 'Hình khác', code: 'MORE', isRequired: 3, filterList: [] },
];

export const photoConfig = {
  dataConfig: JSON.stringify({ isConstraint: 2, ImageByList: [group('ALL', 'Hình ảnh', 0)] }),
  dataView: JSON.stringify(photoRows.map((row) => ({ ...row, filterList: JSON.stringify(row.filterList) }))),
};

/** Attendance by QR code: the text that the code must hold. */
export const qrAttendance = {
  id: 1,
  typeAttendant: 'QUELLORA-VAO-CA',
  titleAttendant: 'Quét mã vào ca',
  color: '#2e7d32',
  notifySuccess: 'Đã ghi nhận giờ vào ca',
};
