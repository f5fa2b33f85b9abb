import type { DocumentGroupItem, DocumentItem } from '../../src/storage/library/documents.ts';
import { dayNumber, dayText, shownDay } from '../clock.ts';

/** The files of a document: the extension and the address of each. */
type Files = [type: string, path: string][];

const document = (DocumentName: string, Description: string, files: Files): DocumentItem => ({
  DocumentName,
  Description,
  FilePath: JSON.stringify(
    files.map(([FileType, Url]) => ({ FileName: DocumentName, FileType, Url, createDate: shownDay(dayNumber(-20)) })),
  ),
});

const group = (groupName: string, documents: DocumentItem[], ref_Name?: string): DocumentGroupItem => ({
  groupName,
  ref_Name,
  detailDocument: JSON.stringify(documents),
});

export type DemoVideo = DocumentItem & { VideoId: number };

const topics = {
  'Trưng bày': ['Sắp xếp kệ tivi', 'Khu trải nghiệm', 'Thẻ giá đúng chỗ', 'Đèn và màn hình', 'Kệ đầu dãy'],
  'Bán hàng': ['Chào khách', 'Giới thiệu tủ lạnh'],
  'An toàn': ['Lắp đặt trên cao'],
};

/** Returns the training videos, which all show the same film. Playing 80 % of it counts as seen. */
export const videosSeen = (seen: readonly number[]): DemoVideo[] =>
  Object.entries(topics).flatMap(([GroupName, names], topic) =>
    names.map((DocumentName, index) => {
      const VideoId = topic * 10 + index + 1;
      const day = dayNumber(-topic * 3 - Math.floor(index / 2));
      const Thumbnail = index === 1 ? undefined : `uploaded/demo/video-${VideoId}.png`;
      return {
        VideoId,
        DocumentName,
        Description: 'Năm bước chuẩn bị kệ trước giờ mở cửa',
        GroupName,
        CreatedDate: dayText(day),
        SortDate: day,
        Updated: shownDay(day),
        FilePath: JSON.stringify([
          { FileName: 'training', FileType: '.mp4', Url: 'uploaded/demo/training.mp4', Thumbnail },
        ]),
        ConditionView: 80,
        IsViewVideo: Number(seen.includes(VideoId)),
      };
    }),
  );

export const documentGroups = (base: string, videos: DemoVideo[]) => [
  group('Quy định', [
    document('Ký hiệu chấm công', 'Ý nghĩa của từng ký hiệu trên bảng công', [
      ['.html', `${base}guid/timesheetguid.html`],
      ['.pdf', 'documents/timesheet.pdf'],
    ]),
    document('Đồng phục', 'Mặc khi làm việc tại cửa hàng', [['.png', 'uploaded/demo/uniform-2.png']]),
    document('Thư mời họp', 'Lịch họp quý', [['.msg', 'documents/meeting.msg']]),
  ]),
  group('Sản phẩm mới', [document('Tivi năm nay', 'Hình ảnh tại cửa hàng', [['.png', 'uploaded/demo/tv-4.png']])]),
  group('Video đào tạo', videos, 'Video'),
];

/** The id of the menu item with the store's own documents. */
export const storeDocuments = 743;

export const documentsOfStore = (shopName: string) => [
  group('Sơ đồ cửa hàng', [document(shopName, 'Vị trí các kệ', [['.png', 'uploaded/demo/plan-3.png']])]),
];

const months = 4;

/** Returns an employee's payslips of the last months, the latest first. */
export const payslipsOf = (employeeId: number) =>
  Array.from({ length: months }, (_, back) => {
    const [year = 0, month = 0] = dayText(dayNumber()).split('-').map(Number);
    const paid = new Date(Date.UTC(year, month - 2 - back));
    const base = 8_000_000 + employeeId * 5000;
    const bonus = (months - back) * 350_000;
    const totalSalary = base + bonus;
    const insuranceCost = Math.round(base * 0.105);
    // Only the latest payslip has income tax.
    const incomeTaxCost = back ? undefined : 125_000;
    const name = `tháng ${paid.getUTCMonth() + 1}/${paid.getUTCFullYear()}`;
    const lines = {
      'Ngày công chuẩn': 26,
      'Ngày công thực tế': 26 - back,
      'Lương cơ bản': base,
      'Thưởng doanh số': bonus,
    };
    return {
      id: paid.getUTCFullYear() * 100 + paid.getUTCMonth() + 1,
      title: `Lương ${name}`,
      month: paid.getUTCMonth() + 1,
      year: paid.getUTCFullYear(),
      totalSalary,
      insuranceCost,
      incomeTaxCost,
      actualSalary: totalSalary - insuranceCost - (incomeTaxCost ?? 0),
      sendDate: shownDay(dayNumber(-back * 30 - 2)),
      headerContent: `Phiếu lương ${name}`,
      jsonContent: JSON.stringify(
        Object.entries({ ...lines, 'Tạm ứng': 0, 'Bảo hiểm xã hội': insuranceCost }).map(([name, value]) => ({
          name,
          value,
        })),
      ),
      footer: 'Phòng Tiền lương (0500000900)',
    };
  });
