import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { BusinessTripRow } from '@/storage/trips/trips';
import { shortDay } from '../model/days';
import type { TripKind } from '../model/kinds';
import type { TripPoint } from '../model/trip';

/** Editions whose trips are told by the nights in each province. */
const byProvinces: readonly TripKind[] = ['tovrin', 'plx', 'glnSUP'];

export const provincesOf = ({ provinceList }: Pick<BusinessTripRow, 'provinceList'>) =>
  (listIn<TripPoint>(provinceList) ?? []).map(({ provinceName, numberDay }) => phrase`${provinceName} (${numberDay})`);

const placesOf = (row: BusinessTripRow, kind: TripKind) =>
  (byProvinces.includes(kind) && provincesOf(row).join(' - ')) || phrase`${row.provinceFromVN} - ${row.provinceToVN}`;

const daysOf = ({ fromDate, toDate }: BusinessTripRow) => `Từ ${shortDay(fromDate)} - Đến ${shortDay(toDate)}`;

export const askToDelete = (row: BusinessTripRow, kind: TripKind) =>
  `Bạn có muốn xoá đăng kí công tác ${placesOf(row, kind)} ${daysOf(row)} không ?`;

export const askToConfirm = (row: BusinessTripRow, isResult: boolean) =>
  `Bạn có muốn Xác nhận ${isResult ? 'kết quả công tác' : 'đăng kí công tác'} ${daysOf(row)} không ?`;
