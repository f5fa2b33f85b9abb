import { GetDataConfigReport, type ReportFilter } from '@/storage/rawReports/loaders';

export interface ConfigTexts {
  dataConfig?: string;
  dataView?: string;
}

/** What the server keeps for a report, as JSON texts; nothing when it refuses or cannot be reached. */
export const configTexts = <Texts extends object = ConfigTexts>(report: ReportFilter) =>
  new Promise<Partial<Texts> | undefined>((resolve) => {
    void GetDataConfigReport<Texts>(report, (data, error) => resolve(error ? undefined : (data?.[0] ?? {})));
  });
