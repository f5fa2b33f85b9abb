import { phrase } from '@/core/format/text';
import type { BusinessTripRow } from '@/storage/trips/trips';
import { periodOf, provincesOf } from '../parts/names';
import type { HomeEdition } from './rules';

function placesOf(row: BusinessTripRow, { namesProvinces }: HomeEdition): string {
  const ends = phrase`${row.provinceFromVN} - ${row.provinceToVN}`;
  const provinces = provincesOf(row).join(' - ');
  // Trips through several provinces have no start and end province, and most others have no provinces in between.
  return namesProvinces ? provinces || ends : ends || provinces;
}

export const askToDelete = (row: BusinessTripRow, edition: HomeEdition) =>
  `Bạn có muốn xoá đăng kí công tác ${placesOf(row, edition)} ${periodOf(row)} không ?`;

export const askToConfirm = (row: BusinessTripRow, isResult: boolean) =>
  `Bạn có muốn Xác nhận ${isResult ? 'kết quả công tác' : 'đăng kí công tác'} ${periodOf(row)} không ?`;
