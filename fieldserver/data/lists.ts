import type { masterList } from '../../src/storage/tables/master.ts';
import type { Row } from '../../src/storage/tables/table.ts';
import { categoryList } from './products.ts';

type ListRow = Partial<Row<typeof masterList>>;
type Entry = string | (ListRow & { Name: string });

/** Lists of plain choices, by their code. */
const choices: Record<string, string[]> = {
  ReasonPOP: ['Lắp đặt lần đầu', 'Thay vật liệu cũ, hỏng', 'Chương trình khuyến mãi mới', 'Cửa hàng yêu cầu thêm'],
  ReasonPrice: ['Giá thường ngày', 'Khuyến mãi cuối tuần', 'Xả hàng trưng bày', 'Cạnh tranh với cửa hàng gần đó'],
  MARKETTRAFFIC: ['Vắng khách', 'Bình thường', 'Đông khách'],
  HistoryConfirm: ['Tất cả', 'Đã duyệt', 'Từ chối'],
  DisplayArea: ['Mặt tiền', 'Lối đi chính', 'Khu trải nghiệm', 'Kệ cuối dãy'],
  TrainingSkill: ['Chào hỏi', 'Hỏi nhu cầu', 'Xử lý từ chối'],
};

/** With the reason 100, the user writes a text. */
const other: Entry = { Name: 'Lý do khác', Id: 100 };
const reasons: Record<string, Entry[]> = {
  NOTEREPORT: ['Không đủ thời gian', 'Cửa hàng đông khách', 'Quản lý không cho chụp hình', other],
  KTC: ['Cửa hàng đóng cửa', 'Không gặp được quản lý', 'Cửa hàng chuyển địa điểm', other],
  NOTEKPI: ['Hoạt động bình thường', 'Đang sửa chữa', 'Sắp đóng cửa', other],
  SELECT: ['Đi công tác', 'Đi họp', other],
  OT: ['1', '1.5', '2', '3', '4'].map((hours) => ({ Name: `${hours} giờ`, Ref_Code: hours })),
};

const goodsClasses = JSON.stringify(
  ['Hàng mới', 'Hàng trưng bày'].map((itemName, index) => ({ code: index + 1, itemName })),
);

/** The items to fill in for a training of sales skills. */
const consulting = [
  { itemName: 'Học viên tham gia', isUseText: 1, constraintImage: 1, imageLimit: 1 },
  { itemName: 'Học viên đạt yêu cầu', isUseSelect: 1, refCode: 'TrainingSkill', refName: 'Kỹ năng tốt nhất' },
  { itemName: 'Đội nhóm', isUseGroup: 1, refCode: 'TrainingTeam', refName: 'Nhóm' },
].map((item, index) => ({ id: index + 1, ...item }));

const lists: Record<string, Entry[]> = {
  ...choices,
  ...reasons,
  DetailReasonResign: [
    ...['Việc gia đình', 'Sức khỏe', 'Đi học'].map((Name) => ({ Name, groupId: 1, groupName: 'Lý do cá nhân' })),
    ...['Công việc mới', 'Lý do khác'].map((Name) => ({ Name, groupId: 2, groupName: 'Công việc' })),
  ],
  TaskStatus: [
    { Name: 'Hôm nay', isColor: '#336699' },
    { Name: 'Đang thực hiện', isColor: '#ff6347' },
    { Name: 'Hoàn thành', isColor: '#2e7d32' },
  ],
  TAG: [
    { Name: 'Đủ vật liệu', isColor: 'success', groupId: 1, groupName: 'POP' },
    { Name: 'Thiếu vật liệu', isColor: 'danger', groupId: 1, groupName: 'POP' },
    { Name: 'Đúng vị trí', isColor: 'success', groupId: 2, groupName: 'Trưng bày' },
    { Name: 'Sai vị trí', isColor: 'danger', groupId: 2, groupName: 'Trưng bày' },
  ],
  CameraAudit: [
    { Name: 'Mặt tiền cửa hàng', Code: 'FRONT' },
    { Name: 'Khu trưng bày', Code: 'DISPLAY' },
    { Name: 'Vật liệu quảng cáo', Code: 'POSM' },
  ],
  CAMERA_AUDIT: [
    { Name: 'Toàn cảnh', Code: 'OVERVIEW', Ref_Id: 11, NumberValue: 1 },
    { Name: 'Cận cảnh', Code: 'DETAIL', Ref_Id: 11, NumberValue: 0 },
    { Name: 'Toàn cảnh kệ', Code: 'SHELF', Ref_Id: 13, NumberValue: 1 },
  ],
  CAMERA_DISPLAY: [
    { Name: 'Tivi', Code: 'TV', NumberValue: 2 },
    { Name: 'Tủ lạnh', Code: 'TL', NumberValue: 1 },
  ],
  Audit: [
    { Name: 'Tivi LED', Code: 'LED' },
    { Name: 'Tivi OLED', Code: 'OLED' },
    { Name: 'Tủ lạnh hai cánh', Code: 'SBS' },
  ],
  NewStore: [
    { Name: 'Tên cửa hàng', Ref_Code: 'shopName', isRequired: 1 },
    { Name: 'Địa chỉ', Ref_Code: 'address', isRequired: 1 },
    { Name: 'Số điện thoại', Ref_Code: 'phone' },
  ],
  MARKETISSUE: [
    { Name: 'Giảm giá sâu', Ref_Id: 1, ref_Name: 'Giá bán' },
    { Name: 'Tặng quà kèm máy', Ref_Id: 2, ref_Name: 'Khuyến mãi' },
    { Name: 'Thêm nhân viên bán hàng', Ref_Id: 3, ref_Name: 'Nhân sự' },
    { Name: 'Other', Ref_Id: 3, ref_Name: 'Nhân sự' },
  ],
  CTSS: ['Khách hàng hỏi gì nhiều nhất?', 'Điều gì khiến khách chưa mua?'].flatMap((question, index) =>
    categoryList.slice(0, 4).map(({ id, name }) => ({
      Name: question,
      Ref_Id: index + 1,
      ref_Name: question,
      refId: id,
      refName: name,
      groupId: 1,
      groupName: 'Ý kiến khách hàng',
    })),
  ),
  APPROACH: [
    { Name: 'Khách đã tiếp cận', groupId: 1, groupName: 'Khách hàng', isRequired: 1 },
    { Name: 'Khách đã tư vấn', groupId: 1, groupName: 'Khách hàng', isRequired: 1 },
    { Name: 'Khách đã mua', groupId: 1, groupName: 'Khách hàng' },
  ],
  ContentTraining: [
    { Name: 'Tính năng sản phẩm', Ref_Code: 'PRODUCT', ref_Name: 'PRODUCT', isRequired: 1 },
    {
      Name: 'Kỹ năng tư vấn',
      Ref_Code: 'CONTENT',
      ref_Name: 'CONSULT',
      isRequired: 1,
      filterList: JSON.stringify(consulting),
    },
    { Name: 'Quà tặng học viên', Ref_Code: 'GIFT', ref_Name: 'GIFT' },
  ],
  TrainingTeam: [
    { Name: 'Ca sáng', groupId: 1, groupName: 'Nhân viên hãng' },
    { Name: 'Ca chiều', groupId: 1, groupName: 'Nhân viên hãng' },
    { Name: 'Nhân viên siêu thị', groupId: 2, groupName: 'Cửa hàng' },
  ],
  CUST_CHECKLIST: [
    { Name: 'Đã hỏi nhu cầu', Ref_Id: 1, groupId: 1, groupName: 'Tư vấn' },
    { Name: 'Đã cho xem sản phẩm', Ref_Id: 1, groupId: 1, groupName: 'Tư vấn' },
  ],
  WorkingScheduleKM: [
    { Name: 'Dưới 50km', NumberValue: 100_000 },
    { Name: '50km ~ 100km', NumberValue: 150_000 },
    { Name: 'Từ 100km', NumberValue: 200_000, isRequired: 1 },
  ],
  PeopleInRoom: [
    { Name: '1 người', Code: '1A', NumberValue: 400_000 },
    { Name: '2 người', Code: '2A', NumberValue: 500_000 },
  ],
  CONFIRMSELLIN: [
    { Name: 'Xác nhận', NumberValue: 1, isColor: 'success' },
    { Name: 'Từ chối', NumberValue: 2, isColor: 'danger' },
  ],
  SELLIN_CONFIG: [{ Name: 'Đặt hàng theo nhà phân phối', NumberValue: 1 }],
  Sellout: [
    { Name: 'Ngày bán', Ref_Code: 'date', ref_Name: 'reportDate', isRequired: 1 },
    { Name: 'Hãng', Ref_Code: 'selected', ref_Name: 'competitor', isRequired: 1 },
    { Name: 'Ngành hàng', Ref_Code: 'selected', ref_Name: 'category', isRequired: 1 },
    { Name: 'Sản phẩm', Ref_Code: 'selected', ref_Name: 'products', isRequired: 1 },
    { Name: 'Số seri', Ref_Code: 'scan', ref_Name: 'serial', NumberValue: 12 },
    { Name: 'Số lượng', Ref_Code: 'number', ref_Name: 'quantity', isRequired: 1, NumberValue: 10 },
    { Name: 'Giá bán', Ref_Code: 'number', ref_Name: 'price', isRequired: 1 },
    { Name: 'Tên khách hàng', Ref_Code: 'text', ref_Name: 'customer', NumberValue: 2 },
    { Name: 'Điện thoại', Ref_Code: 'phone', ref_Name: 'phone', NumberValue: 10 },
    { Name: 'Loại hàng hoá', Ref_Code: 'itemSelected', ref_Name: 'itemClassify', filterList: goodsClasses },
    { Name: 'Hình hóa đơn', Ref_Code: 'takePhoto', ref_Name: 'photo', NumberValue: 1 },
    { Name: 'Giữ thông tin', Ref_Code: 'tick', ref_Name: 'tick' },
  ],
};

export const listRows: ListRow[] = Object.entries(lists).flatMap(([ListCode, entries]) =>
  entries.map((entry, index) => ({
    ListCode,
    Code: String(index + 1),
    Id: index + 1,
    OrderBy: index + 1,
    ...(typeof entry === 'string' ? { Name: entry } : entry),
  })),
);
