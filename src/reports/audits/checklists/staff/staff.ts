import type { Check, Stop } from '@/core/checks/checks';
import { type Flag, isOn, listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { isPhone } from '@/core/format/validation';
import { has, isPositive } from '../../../kit/rules/rows';
import { refusal, reportLacksPhotos } from '../fieldStaff';

export interface Staff {
  name: string;
  /** Digits only. */
  phone: string;
  /** Unique in its category. */
  id: number;
}
export type StaffEntry = Omit<Staff, 'id'>;
export const nobody: StaffEntry = { name: '', phone: '' };
/** The people who are typed but not added yet, by the id of their category. */
export type Begun = Record<string, StaffEntry>;

export interface StaffCategory {
  id: number | null;
  name: string | null;
  quantityFSM?: number | null;
  /** The staff as a JSON text. */
  listEmployees?: string | null;
}

export const staffOf = ({ listEmployees }: StaffCategory): Staff[] => listIn<Staff>(listEmployees) ?? [];

export function withNew(staff: readonly Staff[], { name, phone }: StaffEntry): Staff[] {
  const taken = new Set(staff.map(({ id }) => id));
  let id = 0;
  while (taken.has(id)) id++;
  return [...staff, { name, phone, id }];
}

const wrong = (field: keyof StaffEntry, text: string): Stop => ({ text, title: 'Lỗi', by: 'toast', at: { field } });

export const entryChecks: Check<StaffEntry>[] = [
  ({ name }) => !name && wrong('name', 'Tên không được để trống'),
  ({ phone }) => !phone && wrong('phone', 'Số điện thoại không được để trống'),
  ({ phone }) => !isPhone(phone) && wrong('phone', 'Số điện thoại không đúng định dạng'),
];

export interface StaffSettings {
  /** On: every category needs a number, which may be 0. */
  isCheckEnoughFSMCate?: Flag;
  /** On: a category with a number needs somebody's name. */
  isCheckHaveInfo?: Flag;
  /** On: a category with a number needs exactly as many names. */
  isCheckEnoughFSM?: Flag;
  limitPhoto?: Flag;
}

interface Facts {
  categories: readonly StaffCategory[];
  begun?: Begun;
  settings: StaffSettings;
  photos: readonly object[];
}

/** The type of all photos of the report. */
export const photoType = 'FSM_REPORT';

/** The name of a category's number field. */
export const countField = ({ id }: StaffCategory) => `quantityFSM${id}`;

const hasCounts: Check<Facts> = ({ categories }) =>
  !categories.some(({ quantityFSM }) => isPositive(quantityFSM)) &&
  refusal('Bạn chưa điền số lượng FSM cho bất kì ngành hàng nào!');

function faultOf(category: StaffCategory, settings: StaffSettings) {
  const { quantityFSM } = category;
  const named = staffOf(category).length;
  const isCounted = isPositive(quantityFSM);
  if (isOn(settings.isCheckEnoughFSMCate) && !has(quantityFSM)) return 'bạn chưa điền số lượng FSM!';
  if (isOn(settings.isCheckHaveInfo) && isCounted && !named)
    return 'bạn đã nhập số lượng FSM nhưng chưa nhập thông tin nhân viên!';
  if (named && !isCounted) return 'bạn đã nhập thông tin nhân viên nhưng chưa nhập số lượng FSM!';
  if (isOn(settings.isCheckEnoughFSM) && isCounted && named !== quantityFSM)
    return `số nhân viên bạn nhập ${named < Number(quantityFSM) ? 'ít hơn' : 'nhiều hơn'} so với số lượng FSM đã nhập!`;
}

const agreesWithNames: Check<Facts> = ({ categories, settings }) => {
  for (const category of categories) {
    const fault = faultOf(category, settings);
    if (!fault) continue;
    const at = { category: String(category.id), field: countField(category) };
    return refusal(phrase`Ngành hàng ${category.name} ${fault}`, at);
  }
};

/** A person who is typed but not added would not be sent, and the form closes with the send. */
const everybodyIsAdded: Check<Facts> = ({ categories, begun = {} }) => {
  const category = categories.find(({ id }) => begun[String(id)]);
  const at = { category: String(category?.id) };
  return category && refusal(phrase`Ngành hàng ${category.name} bạn chưa thêm nhân viên đã nhập!`, at);
};

const hasPhotos: Check<Facts> = ({ settings, photos }) =>
  reportLacksPhotos(photos.length, Number(settings.limitPhoto) || 0, { group: photoType });

export const staffChecks = [everybodyIsAdded, hasCounts, agreesWithNames, hasPhotos];
