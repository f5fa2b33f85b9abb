const months = Array.from({ length: 12 }, (_, index) => index + 1);

/** The texts of the calendars. Days start with Sunday. */
export const calendarTexts = {
  monthNames: months.map((month) => `Tháng ${month}`),
  dayNames: ['Chủ nhật', 'Thứ 2', 'Thứ 3', 'Thứ 4', 'Thứ 5', 'Thứ 6', 'Thứ 7'],
  dayNamesShort: ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'],
  today: 'Hôm nay',
};

/** The columns of grids and strips that start with Monday. */
export const weekdays = ['T2', 'T3', 'T4', 'T5', 'T6', 'T7', 'CN'];
