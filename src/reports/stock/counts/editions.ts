/*
 * Chooses how `StockoutQVZ` behaves in each edition of the app. The screen reads the resulting
 * `edition` for its checks, its sending and its optional parts, and so has no edition tests
 * itself.
 */
import { type Checks, online } from '@/core/checks/checks';
import { dravoApp, ofEdition, ravenelApp, sorvelApp, zephApp } from '@/editions/config';
import type { ReportVisit } from '@/storage/send/sendReport';
import { UploadController } from '@/storage/send/UploadController';
import type { getStockUpload } from '@/storage/stock/entries';
import { uploadStockoutData } from '@/storage/stock/uploadStockoutData';
import type { Picks } from '../../kit/productPicks/picks';
import { someRow } from '../../kit/rules/rows';
import { sureToSend } from '../../kit/rules/usual';

export type StockRows = Awaited<ReturnType<typeof getStockUpload>>;

/** What differs between the editions of `StockoutQVZ`. */
interface Kind {
  picks?: readonly (keyof Picks)[];
  hasNote?: true;
  checks: Checks<{ rows: StockRows }>;
  send: (rows: StockRows, visit: ReportVisit) => Promise<unknown>;
}

/**
 * The condition on rows accepts any row, so only an empty list stops the report. A row without a
 * quantity passes.
 */
const common: Kind = {
  checks: [sureToSend, online('info'), someRow(() => true, { text: 'Bạn chưa làm báo cáo.', by: 'info' })],
  send: uploadStockoutData,
};

/**
 * Three entries spread `common` and add to it. The one for `zephApp` replaces both the checks and
 * the sending.
 */
export const edition = ofEdition<Kind>(
  {
    // An empty report can be sent, too.
    [zephApp]: { checks: [sureToSend, online('info')], send: UploadController.DataStock },
    [sorvelApp]: { ...common, hasNote: true, picks: ['brand', 'category'] },
    [ravenelApp]: { ...common, hasNote: true },
    [dravoApp]: { ...common, hasNote: true },
  },
  common,
);
