import { TYPE } from '../model/modes';

// The rows that several editions have.

export const hotel = { type: TYPE.TYPE_NIGTH_REST, column: 'nightRestValue', icon: 'hotel' } as const;
export const meals = { type: TYPE.TYPE_LUNCH, column: 'lunchValue', icon: 'utensils' } as const;
export const dinner = { type: TYPE.TYPE_DINNER, column: 'dinnerValue', icon: 'utensils' } as const;
export const moving = { type: TYPE.TYPE_KM, column: 'supportKM', icon: 'road' } as const;
export const car = { type: TYPE.TYPE_VEHICAL, column: 'vehicalValue', icon: 'car' } as const;
export const otherTransport = { type: TYPE.TYPE_VEHICAL_OTHER, column: 'vehicalOtherValue', icon: 'car' } as const;
export const other = {
  type: TYPE.TYPE_OTHER,
  column: 'otherValue',
  icon: 'money-bill',
  title: 'Chi phí khác',
} as const;

export const hotelOf = (nights: number) => ({
  ...hotel,
  title: `Chi phí khách sạn (${nights} Đêm)`,
  hint: 'Tổng tiền khách sạn / nhà nghỉ',
});
export const mealsOf = (days: number) => ({
  ...meals,
  title: `Chi phí ăn uống (${days} Ngày)`,
  hint: `Tổng chi phí ăn uống (${days} Ngày)`,
});
export const movingOf = (days: number) => ({
  ...car,
  title: 'Chi phí di chuyển',
  hint: `Tổng chi phí di chuyển (${days} Ngày)`,
});
