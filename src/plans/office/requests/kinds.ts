import { UtilityOffice } from '@/components/calendar/office';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { OfficeItemDetail, OfficeRequestType } from '@/storage/plans/WorkingPlanAPI';

interface Kind {
  /** Where a day's detail has its state, and the note of who decided. */
  status: 'OTConfirm' | 'WPConfirm' | 'WPLateConfirm' | 'WPEarlierConfirm';
  managerNote: 'OTConfirmNote' | 'WPConfirmNote' | 'WPLateConfirmNote' | 'WPEarlierConfirmNote';
  /** What is asked for; what is empty is left out. */
  lines: (detail: OfficeItemDetail) => (string | null | undefined)[];
  /** Asked before it is taken back, and what the server then hears. */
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

/** A part of a day as the server sends it, to whoever asks and to who decides. */
interface Item {
  typePage: string;
  dataDetail: string | null;
}

/** Nothing for what is not asked for, such as the attendance. */
export const kindOf = ({ typePage }: Item): Kind | undefined =>
  Object.hasOwn(kinds, typePage) ? kinds[typePage as OfficeRequestType] : undefined;

export const detailOf = ({ dataDetail }: Item): OfficeItemDetail => listIn<OfficeItemDetail>(dataDetail)?.[0] ?? {};

/** 0 until something is asked for; then 3 while it waits for the manager, 1 once it is approved, -1 if it is refused. */
export function stateOf(item: Item): number {
  const kind = kindOf(item);
  return Number((kind && detailOf(item)[kind.status]) ?? 0);
}

/** What the manager wrote. The label stands also before an empty note, but not before that of leave. */
export function managerLine(item: Item): string | undefined {
  const kind = kindOf(item);
  const note = (kind && detailOf(item)[kind.managerNote]) ?? null;
  if (note !== null && (note || item.typePage !== UtilityOffice.typeOFF)) return `QL ghi chú: ${note}`;
}
