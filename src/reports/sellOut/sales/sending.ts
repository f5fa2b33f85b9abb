import { type Check, type Checks, online } from '@/core/checks/checks';
import { today } from '@/core/format/dates';
import { type Flag, isOn, recordIn } from '@/core/format/read';
import type { MenuItem, WorkInfo } from '@/core/state/types';
import type { Statement } from '@/platform/sqlite';
import { GetMenu } from '@/storage/menus/menus';
import { getResSellOut, type NewSale, type Sale, SellOutInsert, SellOutUpload } from '@/storage/sellOut/sales';
import type { ReportVisit } from '@/storage/send/sendReport';
import { forgetEntries, noteEntry } from '@/storage/visits/reportState';
import { hasUnsent, type Waiting } from '../../kit/frame/unsent';
import type { ReportOf } from '../../kit/frame/useVisitReport';
import { carriedRecords } from '../../kit/records/carried';
import { sureToSend } from '../../kit/rules/usual';
import type { Settings } from './fields';

export const settingsOf = ({ reportItem }: Partial<MenuItem>) => recordIn<Settings>(reportItem) ?? {};

const usualId = 5;

/** The id under which the report and its photos are sent. */
export const reportIdOf = (menu: Partial<MenuItem>) =>
  isOn(settingsOf(menu).isUseSellOut) ? usualId : (menu.kpiId ?? menu.id);

/** The report on sales of a visit's store. */
export async function sellOutOf(visit: Partial<WorkInfo>): Promise<ReportVisit> {
  const menu = (await GetMenu(1)).find(({ pageName }) => pageName === 'sellout');
  return { ...visit, reportId: menu && reportIdOf(menu) };
}

/** Sales can also be entered under another menu item. Until they are sent, the store's own report stays open, too. */
export async function noteInStore(visit: ReportVisit) {
  const report = await sellOutOf(visit);
  if (!report.reportId || report.reportId === visit.reportId) return;
  const { res } = await SellOutUpload(visit);
  if (res) await (res.length ? noteEntry : forgetEntries)(report);
}

/** Names the drafts, together with the store and the day. */
export const code = 'SELLOUT';

/** Saves a new sale. It is not added to a sale that the server may already have. */
export const addSale = async (sale: NewSale, report: ReportVisit, more?: readonly Statement[]) =>
  SellOutInsert(sale, await carriedRecords<Sale>(report, code), more);

type Facts = ReportOf & Waiting;

export const readUnsent = async (of: ReportOf): Promise<Facts> => ({
  ...of,
  unsent: (await SellOutUpload(of.visit)).res,
});

export const OLD_DAY = 'Bạn đang báo cáo dữ liệu ngày cũ!';

const monthOf = (day: unknown) => String(day).slice(0, 6);

/** If the setting is on, the visit must be of this day or of this month. */
const isInTime =
  (setting: (settings: Settings) => Flag | undefined, part: (day: unknown) => string, text: string): Check<Facts> =>
  ({ menu, visit }) =>
    isOn(setting(settingsOf(menu))) && part(visit.workDate) !== part(today()) && { text, by: 'toast' };

export const checks: Checks<Facts> = [
  isInTime(({ isCheckOldDate }) => isCheckOldDate, String, OLD_DAY),
  isInTime(({ isCheckOldMonth }) => isCheckOldMonth, monthOf, 'Bạn không thể gửi dữ liệu tháng trước!'),
  hasUnsent(getResSellOut),
  sureToSend,
  online('toast'),
];
