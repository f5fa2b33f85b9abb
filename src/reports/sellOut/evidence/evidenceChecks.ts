import { type Check, type Checks, firstStop, type Stop } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { type Kind, type Proof, typeOf } from './evidence';
import { type EvidenceSale, fieldsOf } from './evidenceSales';

const has = ({ sale, photos }: Proof, kind: Kind) => photos.some(({ photoType }) => photoType === typeOf(kind, sale));

const missing = ({ sale }: Proof, what: string, field: string): Stop => ({
  text: phrase`Vui lòng cập nhật ${what} trước khi gửi báo cáo (SP: ${sale.ProductName})`,
  by: 'toast',
  at: { row: sale, field },
});

type Asked = 'isImageVAT' | 'isImageBill' | 'isImageCRM';

const photo =
  (asked: Asked, kind: Kind, name: string): Check<Proof> =>
  (proof) =>
    isOn(proof.sale[asked]) && !has(proof, kind) && missing(proof, `đầy đủ dữ liệu hình ảnh ${name}`, kind);

const needsLink: Check<Proof> = (proof) =>
  isOn(proof.sale.isBillFromLink) &&
  !known(proof, 'billFromLink', 'BillFromLink') &&
  missing(proof, '"Đường dẫn hoá đơn"', 'billFromLink');

/** What is typed, or what the server knows already. */
const known = ({ sale, entry }: Proof, typed: 'billCodeFilter' | 'billFromLink', server: keyof EvidenceSale) =>
  entry[typed] ?? sale[server];

const checksOf = (isByPhotos: boolean): Checks<Proof> => [
  photo('isImageVAT', 'VAT', 'VAT'),
  photo('isImageBill', 'BILL', '"Biên nhận"'),
  photo('isImageCRM', 'CRM', '"CRM"'),
  (proof) =>
    isOn(proof.sale.billCodeFilter) &&
    !known(proof, 'billCodeFilter', 'BillCodeFilterName') &&
    missing(proof, 'đầy đủ dữ liệu mã tra cứu', 'billCodeFilter'),
  (proof) =>
    isOn(proof.sale.isStatusVerify) &&
    !proof.entry.statusVerify &&
    missing(proof, '"Trạng thái đơn hàng"', 'statusVerify'),
  !isByPhotos && needsLink,
  (proof) => {
    const { sale, entry } = proof;
    const empty =
      isOn(sale.infoVerify) &&
      fieldsOf(sale).find(({ IsRequired, Ref_Code }) => isOn(IsRequired) && !entry.info?.[Ref_Code]);
    return empty && missing(proof, `thông tin "${empty.ItemName}"`, empty.Ref_Code);
  },
];

/**
 * The first thing that is missing. A sale with all three photos needs nothing else. A sale without photos is only
 * checked if it has details, and with `isByPhotos` not at all.
 */
export async function faultOfEvidence(proofs: readonly Proof[], isByPhotos: boolean): Promise<Stop | undefined> {
  for (const proof of proofs) {
    const isSkipped = !proof.photos.length && (isByPhotos || !proof.entry.info);
    const isProven = (['VAT', 'BILL', 'CRM'] as const).every((kind) => has(proof, kind));
    const stop = !isSkipped && !isProven && (await firstStop(checksOf(isByPhotos), proof));
    if (stop) return stop;
  }
}
