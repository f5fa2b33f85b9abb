import { type Check, type Checks, online } from '@/core/checks/checks';
import { today } from '@/core/format/dates';
import { isValid } from '@/core/format/numbers';
import { isWithinProvince, type Rates } from './rates';
import type { SentRequest, TripRequest } from './request';

/** The name of the field for the kilometres of a day. */
export const kmField = (day: string | number) => `km ${day}`;

interface Entered {
  request: TripRequest;
  rates: Rates;
}

/** Makes a check that refuses an incomplete request and takes the user to the field. */
const needs =
  (field: keyof TripRequest, has: (entered: Entered) => unknown, text: string): Check<Entered> =>
  (entered) =>
    !has(entered) && { text, at: { field } };

const isAddress = (address = '') => address.length >= 10;
const staysNear = ({ request, rates }: Entered) => !rates.byProvince || isWithinProvince(request);

/** What must be entered before the costs of a request are shown. */
export const entryChecks: Checks<Entered> = [
  needs(
    'fromAddress',
    ({ request }) => isAddress(request.fromAddress),
    'Vui lòng nhập địa chỉ đi ít nhất 10 ký tự (địa chỉ gồm số nhà, tên đường, quận huyện, thành phố)',
  ),
  needs(
    'toAddress',
    ({ request }) => isAddress(request.toAddress),
    'Vui lòng nhập địa chỉ đến ít nhất 10 ký tự (địa chỉ gồm số nhà, tên đường, quận huyện, thành phố)',
  ),
  needs(
    'fromAddress',
    ({ request }) => request.locationFrom,
    'Chưa có toạ độ nơi đi, Vui lòng nhập nơi đi rồi bấm tìm kiếm, hoặc bấm vào map để chọn toạ độ nơi đi.)',
  ),
  needs(
    'toAddress',
    ({ request }) => request.locationTo,
    'Chưa có toạ độ từ, Vui lòng nhập nơi đến rồi bấm tìm kiếm, hoặc vào map để chọn toạ độ nơi đi.)',
  ),
  needs('provinceFromVN', ({ request }) => request.provinceFromVN, 'Chưa chọn tỉnh thành phố xuất phát.'),
  needs('provinceToVN', ({ request }) => request.provinceToVN, 'Chưa chọn tỉnh thành phố đến.'),
  needs('typeKm', ({ request }) => request.typeKm, 'Chưa chọn số km của chuyến đi.'),
  needs(
    'supportKM',
    (entered) => staysNear(entered) || isValid(entered.request.supportKM),
    'Chưa nhập chi phí di chuyển dự kiến',
  ),
  needs(
    'typePeople',
    ({ request, rates }) =>
      !rates.byProvince || request.typePeople || (isWithinProvince(request) && request.typeKm !== 'Từ 100km'),
    'Chưa chọn số lượng người/phòng',
  ),
  needs('workingplan', ({ request }) => request.workingplan?.length, 'Chưa có lịch làm việc cho khoảng thời gian này.'),
  ({ request: { workingplan = [] } }) => {
    const day = workingplan.find((entry) => 'auditDateKM' in entry && !isValid(entry.numberKm));
    if (!day || !('auditDateKM' in day)) return;
    const { auditDateKM } = day;
    return { text: `Bạn chưa nhập km cho ngày: ${auditDateKM}`, at: { field: kmField(auditDateKM) } };
  },
];

interface Leaving {
  sent: SentRequest;
  /** The money that is left for the employee; undefined if it is unknown. */
  remaining: number | undefined;
}

export const sendChecks: Checks<Leaving> = [
  ({ sent, remaining = Infinity }) =>
    sent.totalSupport > remaining && { text: 'Tổng trợ cấp không được lớn hơn số hạn mức hỗ trợ còn lại.' },
  ({ sent }) => sent.fromDate < today() && { text: 'Không được tạo chuyến đi trong quá khứ.' },
  online('info'),
];
