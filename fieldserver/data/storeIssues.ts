/*
 * Supplies the states and types of store issues, and the three issues a store begins with.
 * firstIssues lays each entry of beginnings over a set of defaults, and dates, photos and notes
 * follow from the entry's position.
 */
import type { IssueItem, IssueNote } from '../../src/storage/issues/ofStores/issues.ts';
import { dayNumber, now, timeText } from '../clock.ts';
import type { StoreRow } from './stores.ts';

/**
 * Ids count from 1 in this order, and issueStatus refers to them, so 3 is 'Đã giải quyết'.
 * Reordering the names would change what existing issues mean.
 */
export const issueStates = ['Mới', 'Đang xử lý', 'Đã giải quyết', 'Đã huỷ', 'Cần bổ sung'].map((nameVN, index) => ({
  id: index + 1,
  nameVN,
}));

export const issueTypes = ['Trưng bày', 'Hàng hoá', 'Nhân sự', 'Bảng giá', 'Khác'].map((nameVN) => ({ nameVN }));

/**
 * The order matters: the first entry gets three photos, the second one photo and the note, the
 * third neither. They are dated one, two and three days back.
 */
const beginnings: Partial<IssueItem>[] = [
  {
    noteIssue: 'Kệ trưng bày tivi bị gãy một chân',
    noteSolution: 'Đổi kệ mới trong tuần này',
    issueType: 'Trưng bày, Khác',
    issueStatus: 1,
  },
  { noteIssue: 'Bảng giá tủ lạnh chưa cập nhật', issueType: 'Bảng giá', issueStatus: 2 },
  { noteIssue: 'Thiếu hàng máy giặt 9 kg', issueType: 'Hàng hoá', issueStatus: 3 },
];

/**
 * A function, so that noteDate is three hours before the moment of each call.
 */
const note = (): IssueNote => ({
  employeeId: 103,
  employeeName: 'Lê Minh Anh',
  employeePhoto: null,
  noteContent: 'Đã báo phòng marketing gửi bảng giá mới',
  noteDate: timeText(now() - 3 * 3_600_000),
  noteStatus: 2,
  guiid: 'note-1',
  status: 1,
  noteFeedBack: '[]',
});

/** Returns the issues that a store has from the start. */
export const firstIssues = ({ shopId, shopName }: StoreRow, storeNumber: number): IssueItem[] =>
  beginnings.map((beginning, index) => ({
    shopId,
    shopNameVN: shopName,
    guiid: `issue-${shopId}-${index}`,
    noteIssue: null,
    noteSolution: null,
    issueType: null,
    issueStatus: 1,
    reportDate: dayNumber(-1 - index),
    imageIssues: JSON.stringify(
      Array.from({ length: [3, 1, 0][index] ?? 0 }, (_, photo) => ({
        photoPath: `/uploaded/demo/store-${storeNumber + photo}.png`,
      })),
    ),
    isEditItem: 1,
    issueComments: JSON.stringify(index === 1 ? [note()] : []),
    ...beginning,
  }));
