import { TimeDefault } from '@/components/calendar/office';
import { isOn, listIn, recordIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { shortestNote } from '@/core/format/validation';
import type {
  OfficeItemDetail,
  OfficeOTType,
  OfficeShiftOption,
  OfficeTimeRange,
} from '@/storage/plans/WorkingPlanAPI';
import { minutesIn, timeOf } from './clock';
import { atNote, type RequestRules } from './rules';

/** A kind of overtime, or a shift of leave. */
export interface Choice {
  code: string;
  name: string | null;
  /** The limits for the start and the end, if they differ from the default. */
  range?: OfficeTimeRange;
  /** Leave of some hours only. */
  isForHours?: boolean;
}

export interface TimedEntry {
  choice?: Choice;
  /** Minutes after midnight; 0 until they are chosen. */
  from: number;
  to: number;
  range: OfficeTimeRange;
  note: string;
}

interface Differences extends Pick<RequestRules<TimedEntry>, 'type' | 'bodyOf'> {
  choicesOf: (detail: OfficeItemDetail) => Choice[];
  /** Whether times are asked for. */
  isTimed: (entry: Pick<TimedEntry, 'choice'>) => boolean;
  noteTitle: string;
  /** The texts for missing entries, in the order of the checks. */
  missing: Record<'choice' | 'times' | 'note', string>;
  /** What was asked for before. The server may not offer that choice any more. */
  asked: (detail: OfficeItemDetail) => { choice: Choice | false } & Record<'from' | 'to' | 'note', Text>;
}
type Text = string | null | undefined;

export type TimedRules = Differences & RequestRules<TimedEntry>;

/** Times are chosen in steps of so many minutes. */
export const stepTime = 5;

const { FROM_MIN, FROM_MAX, TO_MIN, TO_MAX } = TimeDefault;
const usualLabels = {
  sliderFromMin: timeOf(FROM_MIN),
  sliderFromMax: timeOf(FROM_MAX),
  sliderToMin: timeOf(TO_MIN),
  sliderToMax: timeOf(TO_MAX),
};
const usualRange: OfficeTimeRange = {
  ...usualLabels,
  fromMinValue: FROM_MIN,
  fromMaxValue: FROM_MAX,
  toMinValue: TO_MIN,
  toMaxValue: TO_MAX,
};

function rangeOf({ DataTimeSlider }: OfficeOTType): OfficeTimeRange | undefined {
  const own = recordIn<OfficeTimeRange>(DataTimeSlider) ?? {};
  return Object.keys(own).length ? { ...usualRange, ...own } : undefined;
}

/** Whether two choices are the same. Kinds of overtime may share a code, or have none. */
export const isSame = (one: Choice, other: Choice | undefined) => one.name === other?.name && one.code === other?.code;

/**
 * Returns the changes when a choice is pressed. The chosen one is taken back, and a choice with its own range resets
 * the times.
 */
export function choose(entry: TimedEntry, choice: Choice): Partial<TimedEntry> {
  const chosen = isSame(choice, entry.choice) ? undefined : choice;
  return { choice: chosen, ...(choice.range && { from: 0, to: 0, range: choice.range }) };
}

const timed = (kind: Differences): TimedRules => ({
  ...kind,
  first(detail) {
    const { choice: asked, from, to, note } = kind.asked(detail);
    if (!asked) return { from: 0, to: 0, range: usualRange, note: '' };
    const choices = kind.choicesOf(detail);
    const choice =
      choices.find((one) => isSame(one, asked)) ?? choices.find(({ code }) => code === asked.code) ?? asked;
    return {
      choice,
      from: minutesIn(from),
      to: minutesIn(to),
      range: choice.range ?? usualRange,
      note: String(note ?? ''),
    };
  },
  faultOf(entry) {
    if (!entry.choice) return { text: kind.missing.choice };
    if (kind.isTimed(entry) && !(entry.from && entry.to)) return { text: kind.missing.times };
    if (entry.note.trim().length < shortestNote) return { text: kind.missing.note, at: atNote };
  },
  factsOf: (entry) => [entry.choice?.code, ...(kind.isTimed(entry) ? [entry.from, entry.to] : []), entry.note.trim()],
});

export const overtime = timed({
  type: 'OT',
  choicesOf: ({ DataOTType }) =>
    (listIn<OfficeOTType>(DataOTType) ?? []).map((type) => ({
      code: type.Code,
      name: type.ItemName,
      range: rangeOf(type),
    })),
  isTimed: () => true,
  noteTitle: 'Lý do tăng ca',
  missing: {
    choice: 'Vui lòng chọn loại tăng ca',
    times: 'Vui lòng chọn đầy đủ thời gian tăng ca',
    note: 'Vui lòng nhập lí do tăng ca (Tối thiểu 5 kí tự)',
  },
  asked: (detail) => ({
    choice: !!detail.OTCode && { code: detail.OTCode, name: detail.OTTypeName ?? null },
    from: detail.TimeFrom || detail.OTFrom,
    to: detail.TimeTo || detail.OTTo,
    note: detail.OTNote,
  }),
  bodyOf: ({ choice, from, to, range, note }) => ({
    typeOT: choice?.name,
    typeOTCode: choice?.code,
    timeOTFrom: timeOf(from),
    timeOTTo: timeOf(to),
    otNote: note,
    stepTime,
    sliderValueFrom: from,
    sliderValueTo: to,
    ...range,
  }),
});

export const leave = timed({
  type: 'OFF',
  choicesOf: ({ DataShift }) =>
    (listIn<OfficeShiftOption>(DataShift) ?? []).map(({ ShiftCode, ShiftName, isTimeWorking }) => ({
      code: ShiftCode,
      name: phrase`${ShiftCode} - ${ShiftName}`,
      isForHours: isOn(isTimeWorking),
    })),
  isTimed: ({ choice }) => !!choice?.isForHours,
  noteTitle: 'Lý do xin nghỉ',
  missing: {
    choice: 'Vui lòng chọn ca xin nghỉ',
    times: 'Vui lòng chọn đầy đủ thời gian xin nghỉ',
    note: 'Vui lòng nhập lí do nghỉ phép (Tối thiểu 5 kí tự)',
  },
  asked: (detail) => ({
    choice: !!detail.WPChangeShift && { code: detail.WPChangeShift, name: detail.WPChangeShiftName ?? null },
    from: detail.ChangeTimeFrom || detail.WPChangeTimeFrom,
    to: detail.ChangeTimeTo || detail.WPChangeTimeTo,
    note: detail.WPChangeNote,
  }),
  bodyOf: ({ choice, from, to, note }) => ({
    stepTime,
    shiftCode: choice?.code,
    isTimeWorking: choice?.isForHours ? 1 : 0,
    timeFrom: timeOf(from),
    timeTo: timeOf(to),
    changeNote: note,
    sliderValueFrom: from,
    sliderValueTo: to,
    ...usualLabels,
  }),
});
