import { agrees, type Checks, online } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import { shortestNote } from '@/core/format/validation';

/** What the user enters for an issue. */
export interface IssueTexts {
  noteIssue: string;
  noteSolution: string;
  types: readonly string[];
}

interface Facts extends IssueTexts {
  photoCount: number;
}

/** What the menu item requires of an issue. */
export interface IssueSettings {
  /** The least number of photos. */
  limitPhoto?: unknown;
  /** 1: a solution must be proposed. */
  isNeedSolution?: unknown;
}

/** `verb` names the action in the question to the user. */
export const issueChecks = (settings: IssueSettings, hasTypes: boolean, verb: string): Checks<Facts> => [
  ({ photoCount }) =>
    photoCount < Number(settings.limitPhoto) && {
      text: 'Bạn chưa chụp đủ số hình cần thiết!',
      at: { field: 'photos' },
    },
  ({ noteIssue }) => !noteIssue && { text: 'Bạn chưa nhập vấn đề cần giải quyết!', at: { field: 'noteIssue' } },
  ({ noteIssue }) =>
    noteIssue.length < shortestNote && {
      text: 'Vấn đề cần giải quyết phải tối thiểu 5 ký tự!',
      at: { field: 'noteIssue' },
    },
  hasTypes && (({ types }) => !types.length && { text: 'Bạn chưa chọn loại vấn đề!', at: { field: 'types' } }),
  isOn(settings.isNeedSolution) &&
    (({ noteSolution }) =>
      noteSolution.length < shortestNote && {
        text: noteSolution
          ? 'Giải pháp nhập vào phải tối thiểu 5 ký tự!'
          : 'Bạn chưa nhập giải pháp cho vấn đề đã đưa ra!',
        at: { field: 'noteSolution' },
      }),
  agrees('Xác nhận', `Bạn chắc chắn muốn ${verb} vấn đề này?`, 'Đồng ý', 'Huỷ'),
  online('info'),
];
