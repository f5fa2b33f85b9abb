import type { Check } from '@/core/checks/checks';
import { glnApp, ofEdition, sorvelApp } from '@/editions/config';
import { changeChecks, type DayPlanRow, isChangeClosed, isLateClosed, lateChecks } from './dayPlan';

/** Something that can be asked for at a store on a day. */
export interface EarlyRequest {
  /** The text of the button on the card. */
  button: string;
  /** The title of the sheet. */
  title: string;
  note: { field: 'notes' | 'noteLate'; label: string };
  supNote: 'supNote' | 'supNoteLate';
  caption: 'titleChangeShift' | 'titleWorkingLate';
  color: 'colorChangeShift' | 'colorWorkingLate';
  isClosed: (row: DayPlanRow) => boolean;
  checks: readonly Check<DayPlanRow>[];
  /** The columns that the user fills in. */
  fields: readonly (keyof DayPlanRow)[];
}

/** The texts for the request for another shift. One edition uses it to ask for leave. */
const words = ofEdition(
  {
    [sorvelApp]: {
      button: 'Xin nghỉ phép',
      title: 'Xin nghỉ phép',
      choose: 'Chọn',
      reason: 'Nhập lý do',
    },
  },
  { button: 'Chuyển ca', title: 'Chuyển ca làm việc', choose: 'Ca chuyển', reason: 'Lí do chuyển ca' },
);
export const chooseShiftText = words.choose;

export const shiftRequest: EarlyRequest = {
  button: words.button,
  title: words.title,
  note: { field: 'notes', label: words.reason },
  supNote: 'supNote',
  caption: 'titleChangeShift',
  color: 'colorChangeShift',
  isClosed: isChangeClosed,
  checks: changeChecks,
  fields: ['shiftChange', 'notes'],
};

export const lateRequest: EarlyRequest = {
  button: 'Đi trễ, về sớm',
  title: 'Xin phép đi trễ, về sớm',
  note: { field: 'noteLate', label: 'Lí do đi trễ, về sớm' },
  supNote: 'supNoteLate',
  caption: 'titleWorkingLate',
  color: 'colorWorkingLate',
  isClosed: isLateClosed,
  checks: lateChecks,
  fields: ['timeLate', 'noteLate'],
};

export const requestsOfEdition = ofEdition({ [sorvelApp]: [shiftRequest], [glnApp]: [] }, [shiftRequest, lateRequest]);
