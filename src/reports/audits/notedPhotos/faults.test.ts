import { faultOfNote, faultOfPhotos } from './faults';

test.each([
  [undefined, 'Bạn chưa nhập nội dung!'],
  ['', 'Bạn nhập nội dung quá ngắn (tối thiểu 5 kí tự)!'],
  ['Kệ  ', 'Bạn nhập nội dung quá ngắn (tối thiểu 5 kí tự)!'],
  ['Kệ đổ', undefined],
])('the check of the description "%s" says: %s', (text, fault) => {
  expect(faultOfNote(text)).toBe(fault);
});

const photo = (guid: string | null, dataUpload: number | null) => ({ guid, dataUpload });
test.each([
  [[], 'Chưa có dữ liệu báo cáo!'],
  [[photo('', 1)], 'Đã gửi hết dữ liệu báo cáo!'],
  [[photo('g', 0), photo('', 1)], 'Bạn chưa đánh dấu vị trí bị lỗi!'],
  [[photo('g', null), photo('g', 1)], undefined],
])('the check of the photos %j says: %s', (photos, fault) => {
  expect(faultOfPhotos(photos)).toBe(fault);
});
