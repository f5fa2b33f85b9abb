/*
 * Stores check-ins and check-outs as rows under a key of employee, shop, date and type, and
 * answers questions about them. The upload writes a row, and the overtime request adds hours to
 * that same row, so a check-in has to be stored before overtime can be booked. The queries filter
 * the rows through one helper. The start and end of the working day live in a second collection,
 * which the uploads don't touch.
 */
import { dayNumber, timeNumber, timeText } from '../clock.ts';
import type { DayMark } from '../data/stores.ts';
import { found, get, paths, post, reply } from '../request.ts';
import type { State } from '../state.ts';
import { storeFile } from './upload.ts';

/** A check-in (even type) or check-out (odd type), as a row of the application's photos. */
interface Mark {
  employeeId: number;
  shopId: number;
  shopCode: string;
  reportId: number;
  photoDate: number;
  photoType: string;
  photoTime: number;
  photoFullTime: string;
  photoDesc: string;
  photoPath: string;
  latitude: number;
  longitude: number;
  accuracy: number;
  guid: string;
  workStatus: number;
  /** JSON: the positions measured before the photo. */
  dataLocation: string;
  dataUpload: 1;
  fileUpload: 1;
  timeOT?: number;
  noteOT?: string;
}
const marks = (state: State) => state.records<Mark>('attendance');
/**
 * A shopId of 0 or NaN is falsy and so selects the marks of all shops on that day. A NaN day
 * equals nothing and gives an empty list.
 */
export const marksOf = (state: State, employeeId: number, day: number, shopId = 0) =>
  marks(state)
    .all()
    .filter((one) => one.employeeId === employeeId && one.photoDate === day && (!shopId || one.shopId === shopId));

interface AttendanceUpload {
  ShopId: number;
  ShopCode: string;
  PhotoName: string;
  Latitude: number;
  Longitude: number;
  Accuracy: number;
  PhotoTime: string;
  PhotoType: string;
  PhotoDate: number;
  PhotoData: string;
  photoDesc?: string;
  guid?: string;
  WorkStatus?: number;
  DataLocation?: string;
}

/** Converts "YYYYMMDDHHmmss" into "YYYY/MM/DD HH:mm:ss". */
const fullTime = (time: string) => time.replace(/(....)(..)(..)(..)(..)(..)/, '$1/$2/$3 $4:$5:$6');

/** A mark that is sent again replaces the earlier one, but keeps its overtime. */
const upload = post<AttendanceUpload>(paths.URL_UPLOAD_ATTENDANT, 'once', ({ body, employee, state }) => {
  const photoPath = `/${storeFile(state, body.PhotoDate, body.PhotoName, body.PhotoData)}`;
  // The type is part of the key, so a check-in and its check-out are separate rows. Employee 12 at
  // shop 5 on 20240105 with type 0 gives "12/5/20240105/0", the form that the overtime request
  // builds again.
  const key = `${employee.employeeId}/${body.ShopId}/${body.PhotoDate}/${body.PhotoType}`;
  // The earlier row has to be spread first: the new fields then win, and timeOT and noteOT survive
  // because the upload doesn't set them.
  marks(state).put(key, {
    ...marks(state).get(key),
    employeeId: employee.employeeId,
    shopId: Number(body.ShopId),
    shopCode: body.ShopCode,
    reportId: 1,
    photoDate: Number(body.PhotoDate),
    photoType: String(body.PhotoType),
    photoTime: Number(body.PhotoTime),
    photoFullTime: fullTime(String(body.PhotoTime)),
    photoDesc: body.photoDesc ?? '',
    photoPath,
    latitude: body.Latitude,
    longitude: body.Longitude,
    accuracy: body.Accuracy,
    guid: body.guid ?? '',
    workStatus: body.WorkStatus ?? 1,
    dataLocation: body.DataLocation ?? '',
    dataUpload: 1,
    fileUpload: 1,
  });
  return reply(100, 'Chấm công thành công');
});

const byShop = get('attendants/byshop', ({ header, employee, state }) =>
  found(marksOf(state, employee.employeeId, Number(header('attendantDate')), Number(header('shopId')))),
);

const ofStore = get(paths.URL_GET_ATTENDANT, ({ header, employee, state }) =>
  marksOf(state, employee.employeeId, Number(header('photodate')), Number(header('shopid'))),
);

/** The start ("1") and the end ("Z") of an employee's working day. */
export const dayMarks = (state: State) => state.records<DayMark>('dayMark');
/**
 * The key holds the present day, so a mark stops being found when the day changes and the employee
 * can start again.
 */
export const dayMarkKey = (employeeId: number, shopCode: string) => `${employeeId}/${dayNumber()}/${shopCode}`;

interface WorkDayMark {
  shopCode: string;
  address?: string;
  note?: string;
}

/** Starts or ends the working day. A second request gets the time of the first one. */
const startStop = post<WorkDayMark>('attendants/starttopwork', 'twice', ({ body, employee, state }) => {
  // The code becomes part of the key, so others are refused before anything is stored.
  if (!['1', 'Z'].includes(body.shopCode)) return reply(400, 'Mã bắt đầu hoặc kết thúc không đúng');
  const key = dayMarkKey(employee.employeeId, body.shopCode);
  const { address = '', note = '' } = body;
  // A stored mark is put back as it was, so the address and note of a repeated request are dropped
  // together with its time.
  const mark = dayMarks(state).get(key) ?? { timeIn: timeNumber(), address, note };
  dayMarks(state).put(key, mark);
  return reply(200, String(mark.timeIn));
});

/** The clock rules apply to the first check-in and the first check-out of a day. */
const validTime = get('attendants/validTime', ({ employee, state }) => {
  const today = marksOf(state, employee.employeeId, dayNumber());
  // Odd types are check-outs. The last one in stored order supplies the time; without one, the
  // answer has the flag 0 and the present time.
  const lastOut = today.findLast(({ photoType }) => Number(photoType) % 2);
  return found([
    {
      isCheckTimeIn: today.length ? 1 : 0,
      isCheckTimeOut: lastOut ? 1 : 0,
      timeCheckOut: lastOut?.photoFullTime ?? timeText(),
    },
  ]);
});

type Note = { ShopId: number; WorkDate: number; Note: string; OTTime?: number };

const note = post<Note>(paths.URL_SAVE_NOTE_ATTENDANT, 'once', () => reply(200, 'Đã lưu ghi chú'));

const overtimeLimit = 40;
/**
 * Adds the hours of the employee's marks over all stored days and shops. Marks without overtime
 * count as 0.
 */
const overtimeOf = (state: State, employeeId: number) =>
  marks(state)
    .all()
    .filter((one) => one.employeeId === employeeId)
    .reduce((total, { timeOT = 0 }) => total + timeOT, 0);

const overtime = post<Note>(paths.URL_UPLOAD_OT_TIME, 'once', ({ body, employee, state }) => {
  // The 0 at the end is the photo type, so the hours go on the check-in of type 0 and not on a
  // check-out.
  const key = `${employee.employeeId}/${body.ShopId}/${body.WorkDate}/0`;
  const checkIn = marks(state).get(key);
  if (!checkIn) return reply(400, 'Bạn chưa chấm công vào ca tại cửa hàng này');
  // The put replaces the whole row, so the check-in has to be spread into it. A repeated request
  // overwrites the hours: 2 and then 3 leaves 3.
  marks(state).put(key, { ...checkIn, timeOT: Number(body.OTTime), noteOT: body.Note });
  return reply(200, 'Đã đăng ký tăng ca');
});

const overtimeSummary = get('attendants/otsummary', ({ employee, state }) =>
  found([{ totalOT: overtimeOf(state, employee.employeeId), limitOT: overtimeLimit }]),
);

export const attendantRequests = [upload, byShop, ofStore, startStop, validTime, note, overtime, overtimeSummary];
