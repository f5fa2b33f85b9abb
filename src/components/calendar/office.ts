import { dayjs } from '@/core/format/dates';
import { device } from '@/platform/device';

/** Request types of the office edition. */
export const UtilityOffice = {
  typeATTENDANT: 'ATTENDANT',
  typeOT: 'OT',
  typeOFF: 'OFF',
  typeLATE: 'LATE',
  typeEARLIER: 'EARLIER',
  errorNoteTitle: 'Nhập ghi chú lý do không đồng ý (Tối thiểu 5 kí tự)',
};

/** Bounds of the time sliders in minutes after midnight. */
export const TimeDefault = { FROM_MIN: 510, FROM_MAX: 720, TO_MIN: 780, TO_MAX: 1050 };

/** Midnight of today, to which a slider's minutes are added. */
export const getTimeDefault = () => dayjs().startOf('day');

export const BORDER_WIDTH = device.os === 'ios' ? 0.4 : 0.6;

const colors = ['#336699', '#C02739', '#228B22', '#FFAA32', '#325a66', '#9F2B68', '#ff6600', '#336699'];

export const COLOR = {
  /** The colour of a row by its index. Without an index, or beyond the last colour, every call returns a random one. */
  ColorRand: (index = colors.length): string =>
    colors[index] ?? (colors[Math.floor(Math.random() * colors.length)] as string),
};
