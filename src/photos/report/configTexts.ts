import { GetDataConfigReport, type ReportFilter } from '@/storage/rawReports/loaders';

export interface ConfigTexts {
  dataConfig?: string;
  dataView?: string;
}

/**
 * The settings and data of a report on the server, as JSON texts. Undefined when the server refuses or cannot be
 * reached.
 */
export const configTexts = <Texts extends object = ConfigTexts>(report: ReportFilter) =>
  new Promise<Partial<Texts> | undefined>((resolve) => {
    void GetDataConfigReport<Texts>(report, (data, error) => resolve(error ? undefined : (data?.[0] ?? {})));
  });
