import type { Position } from '@/platform/location/types';

type Place = Pick<Position, 'latitude' | 'longitude'>;

/** What differs in the texts of the two forms of the working day. */
export interface DayWords {
  start: DayStep;
  end: DayStep;
  /** Above the time and place of the end. */
  ended: string;
  place: string;
  /** Pattern of a moment. */
  moment: string;
  coordinates: (position: Place) => string;
  back: string;
}

interface DayStep {
  /** On the button. */
  label: string;
  hint: string;
}

export const listWords: DayWords = {
  start: { label: 'Start', hint: 'Nhấn "Start" để bắt đầu thực hiện công việc' },
  end: { label: 'End', hint: 'Nhấn "End" để kết thúc ngày làm việc' },
  ended: 'Thông tin điểm kết thúc ngày làm việc',
  place: 'Ví trí: ',
  moment: 'HH:mm dddd DD MMMM',
  coordinates: ({ latitude, longitude }) => `Tọa độ lat:${latitude}, long: ${longitude}`,
  back: 'Trở về',
};

export const sheetWords: DayWords = {
  start: { label: 'Bắt đầu', hint: 'Nhấn "Bắt đầu" để bắt đầu thực hiện công việc' },
  end: { label: 'Kết thúc', hint: 'Nhấn "Kết thúc" để kết thúc ngày làm việc' },
  ended: 'Thông tin điểm kết thúc',
  place: 'Địa điểm: ',
  moment: 'HH:mm - dddd, DD MMMM',
  coordinates: ({ latitude, longitude }) => `Tọa độ: Latitude ${latitude}, Longitude: ${longitude}`,
  back: 'Quay lại',
};
