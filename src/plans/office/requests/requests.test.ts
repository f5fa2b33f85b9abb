import type { OfficeItemDetail } from '@/storage/plans/WorkingPlanAPI';
import { managerLine } from './kinds';
import { earlyLeave, lateArrival, lengthText, longestOf } from './length';
import { choose, leave, overtime, type TimedEntry } from './timed';

const evening = { fromMinValue: 1050, fromMaxValue: 1140, toMinValue: 1080, toMaxValue: 1320 };
const detail: OfficeItemDetail = {
  DataOTType: [
    { ItemName: 'Sau giờ làm', Code: 'A', DataTimeSlider: JSON.stringify(evening) },
    { ItemName: 'Ngày nghỉ', Code: 'B', DataTimeSlider: '{}' },
  ],
  DataShift: [
    { ShiftCode: 'AL', ShiftName: 'Phép năm', isTimeWorking: 0 },
    { ShiftCode: 'HL', ShiftName: 'Theo giờ', isTimeWorking: 1 },
  ],
};
const [after, holiday] = overtime.choicesOf(detail) as [never, never];
const [wholeDay, someHours] = leave.choicesOf(detail) as [never, never];

const faultsOf = <Entry extends object>(
  rules: { first: (of: OfficeItemDetail) => Entry; faultOf: (entry: Entry) => { text: string } | undefined },
  steps: Partial<Entry>[],
) => {
  let entry = rules.first(detail);
  return steps.map((step) => {
    entry = { ...entry, ...step };
    return rules.faultOf(entry)?.text;
  });
};

test('missing entries are reported one after the other', () => {
  expect(
    faultsOf(overtime, [{}, { choice: after }, { from: 1050 }, { to: 1200 }, { note: 'abcd ' }, { note: 'abcde' }]),
  ).toEqual([
    'Vui lòng chọn loại tăng ca',
    'Vui lòng chọn đầy đủ thời gian tăng ca',
    'Vui lòng chọn đầy đủ thời gian tăng ca',
    'Vui lòng nhập lí do tăng ca (Tối thiểu 5 kí tự)',
    'Vui lòng nhập lí do tăng ca (Tối thiểu 5 kí tự)',
    undefined,
  ]);
  expect(faultsOf(leave, [{ note: 'Việc nhà' }, { choice: someHours }, { choice: wholeDay }])).toEqual([
    'Vui lòng chọn ca xin nghỉ',
    'Vui lòng chọn đầy đủ thời gian xin nghỉ',
    undefined,
  ]);
  expect(faultsOf(lateArrival, [{}, { minutes: 5 }, { note: 'x' }])).toEqual([
    '*Vui lòng chọn thời gian đi trễ và nhập lí do',
    '*Vui lòng nhập lí do xin đi trễ',
    undefined,
  ]);
});

test('pressing a kind of overtime that has its own times resets the times, also if it was chosen', () => {
  const entry: TimedEntry = { ...overtime.first(detail), from: 600, to: 800 };
  expect(choose(entry, holiday)).toEqual({ choice: holiday });
  const chosen = { ...entry, ...choose(entry, after) };
  expect(chosen).toMatchObject({ choice: after, from: 0, to: 0, range: evening });
  expect(choose({ ...chosen, from: 1060 }, after)).toMatchObject({ choice: undefined, from: 0, to: 0 });
});

test('kinds of overtime that share a code are told apart by their name', () => {
  const DataOTType = ['Ngày thường', 'Ngày nghỉ'].map((ItemName) => ({ ItemName, Code: 'OT' }));
  const [weekday, dayOff] = overtime.choicesOf({ DataOTType }) as [never, never];
  expect(choose({ ...overtime.first({}), choice: weekday }, dayOff)).toEqual({ choice: dayOff });
  expect(overtime.first({ DataOTType, OTCode: 'OT', OTTypeName: 'Ngày nghỉ' }).choice).toEqual(dayOff);
});

test('an earlier request is shown in the form, and its members are sent in a fixed order', () => {
  const asked = {
    OTCode: 'A',
    OTTypeName: 'Sau giờ làm',
    TimeFrom: '2027-03-01T18:05:00',
    OTTo: '20:30',
    OTNote: 'Kho',
  };
  const body = overtime.bodyOf(overtime.first({ ...detail, ...asked }));
  expect(JSON.stringify(body)).toBe(
    JSON.stringify({
      typeOT: 'Sau giờ làm',
      typeOTCode: 'A',
      timeOTFrom: '18:05',
      timeOTTo: '20:30',
      otNote: 'Kho',
      stepTime: 5,
      sliderValueFrom: 1085,
      sliderValueTo: 1230,
      sliderFromMin: '08:30',
      sliderFromMax: '12:00',
      sliderToMin: '13:00',
      sliderToMax: '17:30',
      ...evening,
    }),
  );
  expect(earlyLeave.bodyOf(earlyLeave.first({ EarlierTime: '2027-03-01T01:05:00', WPEarlierNote: 'x' }))).toEqual({
    earlierNote: 'x',
    earlierTime: '01:05:00',
    earlierTitle: '1H 5 Phút',
  });
  expect([undefined, null, 90, 0, '0'].map((MaxTime) => longestOf({ MaxTime }))).toEqual([60, 60, 90, 0, 0]);
  expect([0, 45, 60].map(lengthText)).toEqual(['0 Phút', '45 Phút', '1H 0 Phút']);
});

test('an empty note of the manager has a label, except for leave', () => {
  const line = (typePage: string, note: OfficeItemDetail) =>
    managerLine({ typePage, dataDetail: JSON.stringify([note]) });
  expect([
    line('OT', { OTConfirmNote: '' }),
    line('OT', { OTConfirmNote: null }),
    line('OFF', { WPConfirmNote: '' }),
    line('OFF', { WPConfirmNote: 'Đồng ý' }),
  ]).toEqual(['QL ghi chú: ', undefined, undefined, 'QL ghi chú: Đồng ý']);
});
