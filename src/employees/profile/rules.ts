import type { Check } from '@/core/checks/checks';
import { isOn, listIn } from '@/core/format/read';
import type { Employee } from '@/core/session/record';
import type { PhotoInfo } from '@/core/state/types';
import type { EmployeeInfoField, EmployeeInfoGroup, ProfileRecord } from '@/storage/employee/EmployeeAPI';
import { serverPath } from '@/storage/photos/address';

/** Fields under one header, on a card for each record of the server. */
export interface FieldGroup {
  key: string;
  name: string;
  isEditable: boolean;
  beginsOpen: boolean;
  cards: EmployeeInfoField[][];
}

/** Consecutive records with the same id form one group, with the name and settings of the first. */
export function groupsOf(records: readonly EmployeeInfoGroup[]): FieldGroup[] {
  const groups: FieldGroup[] = [];
  for (const { GroupId, GroupName, isEditData, isOpen, DetailList } of records) {
    const key = String(GroupId);
    const card = listIn<EmployeeInfoField>(DetailList) ?? [];
    const last = groups.at(-1);
    if (last?.key === key) last.cards.push(card);
    else
      groups.push({
        key,
        name: GroupName ?? '',
        isEditable: isOn(isEditData),
        beginsOpen: isOn(isOpen),
        cards: [card],
      });
  }
  return groups;
}

/** The keys of the fields that ask for a place. */
export const placesOf = (groups: readonly FieldGroup[]) =>
  groups
    .flatMap(({ cards }) => cards.flat())
    .filter(({ Ref_Name }) => Ref_Name === 'region')
    .map(({ Ref_Code }) => Ref_Code);

/** Whether a required value is missing or too short. "[]" is a list without photos. */
function isMissing({ IsRequired, Ref_Code, MaxLength }: EmployeeInfoField, record: ProfileRecord): boolean {
  const value = record[Ref_Code];
  if (!isOn(IsRequired)) return false;
  if (!value || value === '[]') return true;
  const { length } = value as { length?: number };
  return length !== undefined && length < (Number(MaxLength) || 1);
}

/** The required fields must be filled in. */
export const isFilledIn: Check<{ fields: readonly EmployeeInfoField[]; record: ProfileRecord }> = (facts) => {
  const missing = facts.fields.filter((field) => isMissing(field, facts.record));
  const lines = missing.map(({ ItemName }) => `- ${ItemName ?? ''}`);
  return (
    missing.length > 0 && {
      title: 'Chú ý',
      text: ['Vui lòng nhập đầy đủ thông tin bắt buộc (Có gắn sao đỏ):', ...lines].join('\n'),
      at: { field: missing[0]?.Ref_Code },
    }
  );
};

const namesOfUser = {
  employeeCode: 'employeeCode',
  employeeName: 'fullName',
  address: 'address',
  loginName: 'username',
  photo: 'photo',
};

/** The signed-in user with the values of the profile. Values that the server leaves out stay as they are. */
export function userOf(user: Partial<Employee>, profile: ProfileRecord): Partial<Employee> {
  const told = Object.entries(namesOfUser).filter(([, name]) => name in profile);
  return { ...user, ...Object.fromEntries(told.map(([member, name]) => [member, textIn(profile[name])])) };
}

export const textIn = (value: unknown) => (value === null || value === undefined ? '' : String(value));

/** The photos of a field, each with the server's path. */
export const photosIn = (value: unknown) => listIn<PhotoInfo>(value) ?? [];

/** Adds photos that were taken for the fields of a record. After a lost answer, the record may already name them. */
export function withPhotos(record: ProfileRecord, taken: readonly PhotoInfo[]): ProfileRecord {
  const next = { ...record };
  for (const photo of taken) {
    const key = photo.photoType ?? '';
    const photoPath = serverPath(photo.photoDate, photo.photoPath);
    const others = photosIn(next[key]).filter((other) => other.photoPath !== photoPath);
    next[key] = JSON.stringify([{ ...photo, photoPath }, ...others]);
  }
  return next;
}
