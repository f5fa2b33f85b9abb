import { type ApiReply, statusOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';

interface ConfigOf {
  /** 0: of no one store. */
  shopId: number | null | undefined;
  reportId: number | null | undefined;
  month?: number;
  year?: number;
}

export interface ConfigTexts {
  dataConfig?: string;
  dataView?: string;
}

const config: Endpoint<ApiReply<ConfigTexts[]> | null> = {
  method: 'POST',
  address: 'download/reportbyshop/getconfig',
  twice: true,
  failure: null,
};

/** What the server keeps for a report, as JSON texts; nothing when it refuses or cannot be reached. */
export async function configTexts(report: ConfigOf): Promise<ConfigTexts | undefined> {
  const reply = await request(config, { body: report });
  if (statusOf(reply) === 200) return reply?.data?.[0] ?? {};
}
