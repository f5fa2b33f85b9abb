import { ConvertDateFromInt } from '@/core/format/dates';
import type { ShopInfo } from '@/core/state/types';
import type { Position } from '@/platform/location/types';

type Place = Pick<Position, 'latitude' | 'longitude'>;

/** What differs in the texts of the two forms of the working day. */
export interface DayWords {
  start: DayStep;
  end: DayStep;
  /** The heading above the time and place of the end. */
  ended: string;
  /** When and where a step was taken. */
  taken: (timeIn: ShopInfo['timeIn'] | undefined, address: string) => string[];
  coordinates: (position: Place) => string;
  back: string;
}

interface DayStep {
  /** On the button. */
  label: string;
  hint: string;
}

const moment = (timeIn: ShopInfo['timeIn'] | undefined, pattern: string) =>
  ConvertDateFromInt(timeIn, 'YYYYMMDDHHmmss', pattern);

export const listWords: DayWords = {
  start: { label: 'Start', hint: 'Nhấn "Start" để bắt đầu thực hiện công việc' },
  end: { label: 'End', hint: 'Nhấn "End" để kết thúc ngày làm việc' },
  ended: 'Thông tin điểm kết thúc ngày làm việc',
  taken: (timeIn, address) => [`Thời gian ${moment(timeIn, 'HH:mm dddd DD MMMM')}`, `Ví trí: ${address}`],
  coordinates: ({ latitude, longitude }) => `Tọa độ lat:${latitude}, long: ${longitude}`,
  back: 'Trở về',
};

export const sheetWords: DayWords = {
  start: { label: 'Bắt đầu', hint: 'Nhấn "Bắt đầu" để bắt đầu thực hiện công việc' },
  end: { label: 'Kết thúc', hint: 'Nhấn "Kết thúc" để kết thúc ngày làm việc' },
  ended: 'Thông tin điểm kết thúc',
  taken: (timeIn, address) => [`Địa điểm: ${address}`, `Thời gian ${moment(timeIn, 'HH:mm - dddd, DD MMMM')}`],
  coordinates: ({ latitude, longitude }) => `Tọa độ: Latitude ${latitude}, Longitude: ${longitude}`,
  back: 'Quay lại',
};
