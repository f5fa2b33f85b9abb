import { removeVietnameseTones } from '@/core/format/text';
import type { Payload } from '@/core/request/identity';

/** A new or changed store that waits for its supervisor. */
export interface StoreConfirmEntry {
  shopId?: number | null;
  shopCode: string;
  shopName: string | null;
  address?: string | null;
  dealerName?: string | null;
  supDealer?: string | null;
  phone?: string | null;
  email?: string | null;
  monthlyFrequency?: number | null;
  storeSize?: string | number | null;
  addressUpdate?: string | null;
  dealerNameUpdate?: string | null;
  supDealerUpdate?: string | null;
  /** Who entered it. */
  createdBy: string;
  /** The employee whose survey of the store the page shows. */
  employeeId?: number | null;
  employeeName?: string | null;
  linkFormResult?: string | null;
  /** 1 confirmed, -1 rejected, 0 open. */
  isConfirm: number;
}

const joined = (by: string, ...parts: unknown[]) => parts.filter(Boolean).join(by);

/** What the supervisor reads of the store, line by line. */
export const factsOf = (entry: StoreConfirmEntry) =>
  joined(
    '\n',
    `Đc: ${entry.address ?? ''}`,
    joined(' - ', entry.dealerName, entry.supDealer),
    `Liên hệ: ${joined(' - ', entry.phone, entry.email)}`,
    `Tần suất: F${entry.monthlyFrequency ?? 0} / Tháng`,
    entry.storeSize,
  );

/** The changes that were requested, line by line. */
export const updatesOf = ({ addressUpdate, dealerNameUpdate, supDealerUpdate }: StoreConfirmEntry) =>
  joined('\n', addressUpdate && `Cập nhật Đc: ${addressUpdate}`, joined(' - ', dealerNameUpdate, supDealerUpdate));

/** The users who entered the decided stores, each once, separated by commas. */
export const creatorsOf = (entries: readonly StoreConfirmEntry[]) =>
  [...new Set(entries.filter(({ isConfirm }) => isConfirm !== 0).map(({ createdBy }) => createdBy))].join(',');

const textOf = ({ isConfirm, ...entry }: StoreConfirmEntry) => JSON.stringify(entry);

/** The entries that the server lists, with the decisions that were made on the same, unchanged entries. */
export function withDecisions(listed: readonly StoreConfirmEntry[], decided: readonly StoreConfirmEntry[]) {
  const decisions = new Map(decided.map((entry) => [textOf(entry), entry.isConfirm]));
  return listed.map((entry) => ({ ...entry, isConfirm: entry.isConfirm || (decisions.get(textOf(entry)) ?? 0) }));
}

/** What the page of a survey gets about the entry. */
export const surveyOf = ({ employeeId, employeeName, shopId }: StoreConfirmEntry): Payload => ({
  joiner: '&appShare=',
  record: ({ employee }) => ({
    accountId: employee.accountId,
    employeeId,
    employeeName: removeVietnameseTones(employeeName),
    shopId: shopId || 0,
    isHistory: 1,
  }),
});
