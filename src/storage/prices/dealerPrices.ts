import type { Flag } from '@/core/format/read';
import { listIn } from '@/core/format/read';
import { type ApiReply, isAccepted, textOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';

/** The prices to report at a chain of stores on a day, with those that were already sent. The lists are JSON texts. */
export interface DealerPriceSheet {
  dealerCode: string;
  dealerNameTitle: string;
  isUploaded?: Flag;
  /** A list of `DealerCompetitorPrices`. */
  listCompetitor?: string | null;
  listInput?: string | null;
  listNote?: string | null;
  /** A record of `DealerPriceRules`. */
  listConfig?: string | null;
}

/** A brand. It may have more members than these, which are sent back unchanged. */
export interface DealerCompetitorPrices {
  CompetitorId: number;
  CompetitorName: string;
  /** JSON: a list of `DealerPriceProduct`. */
  ListProduct?: string | null;
}

/** A product with its entries. The inputs and notes of the sheet name the members that hold them. */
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

/** The chains of a day (YYYYMMDD); undefined if the server refused or did not answer. */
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

/** Sends the whole sheet of a chain. Returns the server's text and whether it accepted the sheet. */
export async function UploadPriceCompetitorDealer(competitors: readonly DealerCompetitorPrices[]) {
  const body = [{ jsonData: JSON.stringify(competitors), jsonPhoto: '[]' }];
  const reply = await request(sheet, { body });
  return { accepted: isAccepted(sheet, reply), text: textOf(reply) };
}
