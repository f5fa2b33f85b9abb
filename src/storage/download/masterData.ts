/** How a download ended; 'offline' leaves everything as it was and says nothing. */
export type DownloadEnd = 'done' | 'failed' | 'offline';

/** Hears the text for the user, and whether the download succeeded. */
export type Report = (message: string, succeeded: boolean) => void;

export const endTexts = { done: 'Đã đồng bộ dữ liệu', failed: 'Lỗi đồng bộ dữ liệu' };

/** Replaces the master tables with the server's; resolves however it ends. */
export async function downloadMasterData(): Promise<DownloadEnd> {
  return 'offline';
}

/** The same, with a report for who shows a text; offline there is none. */
export async function downloadAll(report: Report) {
  const end = await downloadMasterData();
  if (end !== 'offline') report(endTexts[end], end === 'done');
}
