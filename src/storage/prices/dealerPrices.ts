import type { Flag } from '@/core/format/read';
import { listIn } from '@/core/format/read';
import { type ApiReply, isAccepted, textOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';

/** What is asked for at a chain of stores on a day, and what was sent of it. The lists are JSON texts. */
export interface DealerPriceSheet {
  dealerCode: string;
  dealerNameTitle: string;
  isUploaded?: Flag;
  /** Of `DealerCompetitorPrices`. */
  listCompetitor?: string | null;
  listInput?: string | null;
  listNote?: string | null;
  /** A record of `DealerPriceRules`. */
  listConfig?: string | null;
}

/** A brand; what else the server says of it goes back as it came. */
export interface DealerCompetitorPrices {
  CompetitorId: number;
  CompetitorName: string;
  /** Of `DealerPriceProduct`, as JSON. */
  ListProduct?: string | null;
}

/** A product with what is entered, in members that the inputs and notes name. */
export interface DealerPriceProduct {
  ProductId: number;
  ProductCode: string | null;
  ProductName: string | null;
  Category?: string | null;
  CategoryName?: string | null;
  SubCatId?: number | null;
  SubCategory?: string | null;
  SubCateName?: string | null;
  SegmentId?: number | null;
  Segment?: string | null;
  isCheck?: Flag;
}

export interface DealerPriceRules {
  /** 1: each brand needs an entry; 2: the user is asked when one has none. */
  isConstraintByDealer?: Flag;
}

const sheets: Endpoint<Partial<ApiReply>> = {
  address: 'pricereport/pricecompetitorgetlist',
  patience: 30_000,
  failure: { statusId: 404, messager: 'Lỗi truy cập API' },
};

/** The chains of a day, YYYYMMDD; nothing when the server does not tell them. */
export async function GetPriceCompetitorDealer(workDate: number): Promise<DealerPriceSheet[] | undefined> {
  const reply = await request(sheets, { headers: { workDate } });
  return isAccepted(sheets, reply) ? (listIn<DealerPriceSheet>(reply.data) ?? []) : undefined;
}

const sheet: Endpoint<UploadReply> = {
  method: 'POST',
  address: 'pricereport/pricecompetitorsend',
  twice: true,
  failure: { status: 500, messeger: 'Lỗi truy cập API' },
};

/** Sends the whole sheet of a chain; answers the server's text, and whether it has accepted it. */
export async function UploadPriceCompetitorDealer(competitors: readonly DealerCompetitorPrices[]) {
  const body = [{ jsonData: JSON.stringify(competitors), jsonPhoto: '[]' }];
  const reply = await request(sheet, { body });
  return { accepted: isAccepted(sheet, reply), text: textOf(reply) };
}
