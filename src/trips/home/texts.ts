import { phrase } from '@/core/format/text';
import type { BusinessTripRow } from '@/storage/trips/trips';
import type { TripKind } from '../model/kinds';
import { periodOf, provincesOf } from '../parts/names';

/** Editions whose trips are told by the nights in each province. */
const byProvinces: readonly TripKind[] = ['tovrin', 'plx', 'glnSUP'];

const placesOf = (row: BusinessTripRow, kind: TripKind) =>
  (byProvinces.includes(kind) && provincesOf(row).join(' - ')) || phrase`${row.provinceFromVN} - ${row.provinceToVN}`;

export const askToDelete = (row: BusinessTripRow, kind: TripKind) =>
  `Bạn có muốn xoá đăng kí công tác ${placesOf(row, kind)} ${periodOf(row)} không ?`;

export const askToConfirm = (row: BusinessTripRow, isResult: boolean) =>
  `Bạn có muốn Xác nhận ${isResult ? 'kết quả công tác' : 'đăng kí công tác'} ${periodOf(row)} không ?`;
