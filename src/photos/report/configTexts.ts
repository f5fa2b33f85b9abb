import { GetDataConfigReport, type ReportFilter } from '@/storage/reports/loaders';

export interface ConfigTexts {
  dataConfig?: string;
  dataView?: string;
}

/** What the server keeps for a report, as JSON texts; nothing when it refuses or cannot be reached. */
export const configTexts = (report: ReportFilter): Promise<ConfigTexts | undefined> =>
  new Promise((resolve) => {
    void GetDataConfigReport<ConfigTexts>(report, (data, error) => resolve(error ? undefined : (data?.[0] ?? {})));
  });
