import { UtilityOffice } from '@/components/calendar/office';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { OfficeItemDetail, OfficeRequestType } from '@/storage/plans/WorkingPlanAPI';

interface Kind {
  /** The members of the details that have the state and the manager's note. */
  status: 'OTConfirm' | 'WPConfirm' | 'WPLateConfirm' | 'WPEarlierConfirm';
  managerNote: 'OTConfirmNote' | 'WPConfirmNote' | 'WPLateConfirmNote' | 'WPEarlierConfirmNote';
  /** The lines that describe the request. Empty ones are left out. */
  lines: (detail: OfficeItemDetail) => (string | null | undefined)[];
  /** The question before a withdrawal, and what is sent for it. */
  withdrawal: readonly [question: string, body: Record<string, null>];
}

/** What an office employee can ask for on a day. */
const kinds: Record<OfficeRequestType, Kind> = {
  OT: {
    status: 'OTConfirm',
    managerNote: 'OTConfirmNote',
    lines: ({ OTTypeName, TotalTimeOT, OTNote }) => [
      OTTypeName,
      TotalTimeOT && `Thời gian: ${TotalTimeOT}`,
      OTNote && `Lý do: ${OTNote}`,
    ],
    withdrawal: ['Bạn có muốn huỷ yêu cầu tăng ca không?', { typeOT: null, typeOTCode: null, otNote: null }],
  },
  OFF: {
    status: 'WPConfirm',
    managerNote: 'WPConfirmNote',
    lines: (detail) => [
      detail.WPShiftName && phrase`Ca hiện tại: ${detail.WPShift} - ${detail.WPShiftName}`,
      detail.WPChangeShiftName && phrase`Ca thay đổi: ${detail.WPChangeShift} - ${detail.WPChangeShiftName}`,
      detail.WPChangeTimeFrom && phrase`Thời gian: Từ ${detail.WPChangeTimeFrom} - Đến ${detail.WPChangeTimeTo}`,
      detail.WPChangeNote && `Lý do: ${detail.WPChangeNote}`,
    ],
    withdrawal: ['Bạn có muốn huỷ yêu cầu xin nghỉ không?', { shiftCode: null, type: null }],
  },
  LATE: {
    status: 'WPLateConfirm',
    managerNote: 'WPLateConfirmNote',
    lines: ({ WPLate, WPLateNote }) => [WPLate && `Thời gian: ${WPLate}`, WPLateNote],
    withdrawal: ['Bạn có muốn huỷ yêu cầu xin đi trễ không?', { lateNote: null, lateTime: null }],
  },
  EARLIER: {
    status: 'WPEarlierConfirm',
    managerNote: 'WPEarlierConfirmNote',
    lines: ({ WPEarlier, WPEarlierNote }) => [WPEarlier && `Thời gian: ${WPEarlier}`, WPEarlierNote],
    withdrawal: ['Bạn có muốn huỷ yêu cầu xin về sớm không?', { earlierNote: null, earlierTime: null }],
  },
};

/** What `OfficeDayItem` and `OfficeConfirmItem` have in common. */
interface Item {
  typePage: string;
  dataDetail: string | null;
}

/** Undefined for items that are no requests, such as the attendance. */
export const kindOf = ({ typePage }: Item): Kind | undefined =>
  Object.hasOwn(kinds, typePage) ? kinds[typePage as OfficeRequestType] : undefined;

export const detailOf = ({ dataDetail }: Item): OfficeItemDetail => listIn<OfficeItemDetail>(dataDetail)?.[0] ?? {};

/** 0: nothing was asked for; 3: waits for the manager; 1: approved; -1: refused. */
export function stateOf(item: Item): number {
  const kind = kindOf(item);
  return Number((kind && detailOf(item)[kind.status]) ?? 0);
}

/** The manager's note with its label; undefined without a note. An empty note has a label, too, except for leave. */
export function managerLine(item: Item): string | undefined {
  const kind = kindOf(item);
  const note = (kind && detailOf(item)[kind.managerNote]) ?? null;
  if (note !== null && (note || item.typePage !== UtilityOffice.typeOFF)) return `QL ghi chú: ${note}`;
}
