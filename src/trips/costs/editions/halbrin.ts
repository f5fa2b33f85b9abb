import { TYPE } from '../../model/modes';
import { missing, refusalOf } from '../checks';
import type { CostEdition, CostRow, Terms } from '../edition';
import { car, hotel, meals, moving } from '../rows';
import { count } from '../terms';

const check: CostEdition['check'] = (_, costs) =>
  refusalOf(
    missing(costs, {
      supportKM: 'Chi phí di chuyển, ',
      nightRestValue: 'Chi phí khách sạn, ',
      vehicalValue: 'Chi phí thuê xe, ',
      lunchValue: 'Chi phí ăn trưa, ',
    }),
  );

const movingOfTrip = ({ days, nights }: Terms) => ({
  ...moving,
  title: `Chi phí di chuyển (${days} Ngày - ${nights} Đêm)`,
  isRequired: true,
});
const lunch: CostRow = {
  ...meals,
  title: 'Chi phí ăn trưa',
  hint: 'Tổng tiền ăn trưa của chuyến đi',
  isRequired: true,
};
const note: CostRow = {
  type: TYPE.TYPE_COST_NOTE,
  column: 'costNote',
  title: 'Ghi chú chi phí',
  hint: 'Nhập nội dung ghi chú chi phí',
  icon: 'comment-alt',
};

/**
 * For sales representatives (SR). Proposes all nights and car days that are left, whatever the trip needs. If none are
 * left, the field is closed.
 */
export const halbrin: CostEdition = {
  proposals: ({ limit }) => ({
    ...(count(limit.isSupportKM) > 0 && { supportKM: 400_000 }),
    ...(count(limit.isSupportNight) > 0 && { nightRestValue: count(limit.isSupportNight) * 300_000 }),
    ...(count(limit.isSupportCar) > 0 && { vehicalValue: count(limit.isSupportCar) * 250_000 }),
  }),
  caps: ({ limit, days, nights }) => ({
    ...(count(limit.supportKMPrice) && { supportKM: count(limit.supportKMPrice) }),
    ...(count(limit.supportNightPrice) && { nightRestValue: count(limit.supportNightPrice) * nights }),
    ...(count(limit.supportCarPrice) && { vehicalValue: count(limit.supportCarPrice) * days }),
  }),
  aboveCap: 'lowered',
  rows: (terms) => {
    const nightsLeft = count(terms.limit.isSupportNight);
    const daysLeft = count(terms.limit.isSupportCar);
    const none = 'Đã hết hạn mức đăng kí';
    return [
      { ...movingOfTrip(terms), hint: 'Đơn giá 200k/Lượt - 800k/Tháng (Khung giá nhập 200k - 400k)' },
      {
        ...hotel,
        title: 'Chi phí khách sạn',
        hint:
          nightsLeft > 0
            ? `Tổng tiền khách sạn / nhà nghỉ (Đơn giá: 300,000 VNĐ/Đêm)\nHạn mức còn lại ${nightsLeft} Đêm`
            : none,
        isRequired: true,
        isFixed: nightsLeft <= 0,
      },
      {
        ...car,
        title: 'Chi phí thuê xe',
        hint: daysLeft > 0 ? `Chi phí thuê xe (Đơn giá: 250,000 VNĐ/Ngày)\nHạn mức còn lại ${daysLeft} Ngày` : none,
        isRequired: true,
        isFixed: daysLeft <= 0,
      },
      lunch,
      note,
    ];
  },
  check,
  mayBeFree: true,
  adds: ({ limit }) => ({ limitCost: JSON.stringify([limit]) }),
};

/** For all other employees, who have fixed rates instead of a monthly limit. */
export const halbrinOthers: CostEdition = {
  proposals: ({ days, nights }) => ({
    supportKM: days * 200_000,
    nightRestValue: nights * 600_000,
    vehicalValue: days * 250_000,
  }),
  proposedAnew: ['supportKM', 'nightRestValue', 'vehicalValue'],
  rows: (terms) => [
    { ...movingOfTrip(terms), hint: `Tổng tiền di chuyển (${terms.days} ngày - Đơn giá: 200,000 VNĐ)` },
    {
      ...hotel,
      title: 'Chi phí khách sạn',
      hint: 'Tổng tiền khách sạn / nhà nghỉ (Đơn giá: 600,000 VNĐ/Đêm)',
      isRequired: true,
    },
    { ...car, title: 'Chi phí thuê xe', hint: 'Chi phí thuê xe (Đơn giá: 250,000 VNĐ)', isRequired: true },
    lunch,
    note,
  ],
  check,
  mayBeFree: true,
};
