import { shownNumber } from '@/components/number/rules';
import { kilometre } from '../../model/allowances';
import { TYPE } from '../../model/modes';
import { missing, refusalOf } from '../checks';
import type { Column, CostEdition, Costs, Refusal, Terms } from '../edition';
import { dinner, hotel, meals, moving, other, otherTransport } from '../rows';
import { count } from '../terms';

const lowest = 10_000;

/** Refuses a cost that is missing, or so low that it must be a mistake. */
const needed = (costs: Costs, at: Column, name: string, end = ', '): Refusal[] => {
  const amount = Number(costs[at]);
  const text = `Vui lòng nhập chi phí ${name} lớn hơn ${shownNumber(lowest)} VNĐ`;
  return amount > 0 && amount < lowest ? [{ at, text }] : missing(costs, { [at]: `Chi phí ${name}${end}` });
};

/** Kilometres are paid at a fixed rate, everything else as it is typed. */
export const standard: CostEdition = {
  rows: ({ days, nights }, { kmValue }) => [
    {
      ...moving,
      column: 'kmValue',
      title: `Km/chuyến đi (${days} Ngày - ${nights} Đêm)`,
      hint: `Tổng số kilomet di chuyển - Thành tiền: ${shownNumber(Number(kmValue) * kilometre)} VNĐ`,
      isRequired: true,
    },
    { ...otherTransport, title: 'Phương tiện khác', hint: 'Di chuyển bằng phương tiện khác' },
    {
      ...hotel,
      title: 'Chi phí nghỉ qua đêm',
      hint: 'Tổng tiền khách sạn / nhà nghỉ của chuyến đi',
      isRequired: true,
    },
    { ...meals, title: 'Chi phí ăn trưa', hint: 'Tổng tiền ăn trưa của chuyến đi', isRequired: true },
    { ...dinner, title: 'Chi phí ăn tối', hint: 'Tổng tiền ăn tối của chuyến đi', isRequired: true },
    other,
  ],
  check: (_, costs) =>
    refusalOf([
      ...missing(costs, { kmValue: 'Số kilomet chuyến đi, ' }),
      ...needed(costs, 'nightRestValue', 'nghỉ qua đêm'),
      ...needed(costs, 'lunchValue', 'ăn trưa'),
      ...needed(costs, 'dinnerValue', 'ăn tối', ' '),
    ]),
};

const aNight = 400_000;
const aMeal = 120_000;

const nightsIn = ({ trip }: Terms) =>
  (trip.provinceList ?? []).reduce((sum, { numberDay }) => sum + count(numberDay), 0);

/** For supervisors (SUP), who stay in several provinces on one trip. */
export const glnSUP: CostEdition = {
  proposals: (terms) => ({
    stayValue: nightsIn(terms) * aNight,
    lunchValue: terms.days * aMeal,
    dinnerValue: terms.days * aMeal,
  }),
  proposedAnew: ['stayValue', 'lunchValue', 'dinnerValue'],
  rows: (terms) => {
    const price = (amount: number) => `Đơn giá: ${shownNumber(amount)} VNĐ`;
    const ofDays = `(${terms.days} ngày - ${price(aMeal)})`;
    return [
      { type: TYPE.TYPE_DAYS_MOVE, column: 'daysMove', icon: 'road', title: 'Số ngày di chuyển', isRequired: true },
      {
        ...otherTransport,
        icon: 'road',
        title: 'Chi phí di chuyển khác',
        hint: 'Chi phí di chuyển khác (Tàu,xăng,xe,...)',
      },
      {
        type: TYPE.TYPE_NUMBER_DAY,
        column: 'stayValue',
        icon: 'hotel',
        title: 'Chi phí lưu trú',
        hint: `Tổng lưu trú (${nightsIn(terms)} đêm - ${price(aNight)})`,
        isRequired: true,
      },
      { ...meals, title: 'Chi phí ăn trưa', hint: `Tổng tiền ăn trưa ${ofDays}`, isRequired: true },
      { ...dinner, title: 'Chi phí ăn tối', hint: `Tổng tiền ăn tối ${ofDays}`, isRequired: true },
      other,
    ];
  },
  check: (_, costs) => refusalOf(missing(costs, { lunchValue: 'Chi phí ăn trưa, ', dinnerValue: 'Chi phí ăn tối ' })),
};
