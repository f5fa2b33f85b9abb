import { type Flag, isOn, listIn, recordIn } from '@/core/format/read';
import { typedPhone } from '@/core/format/validation';
import type { PhotoInfo } from '@/core/state/types';
import { serverPath } from '@/storage/photos/address';
import type { Invoice as SentInvoice } from '@/storage/sellOut/verification';

type Text = string | null;

/** An invoice that the server asks about, with all that may be changed of it. */
export interface Invoice extends SentInvoice {
  /** The id of its tab. */
  status: number;
  shopCode: Text;
  shopName: Text;
  /** The day as it is shown. */
  sellDate: Text;
  productName: Text;
  quantity: number | null;
  /** The administrator's note. `confirmedNote` is the reason for the last refusal. */
  dealineNote?: Text;
  confirmedNote?: Text;
  dealine?: Text;
  isEndDeadline?: Flag;
  endTitle?: Text;
  isShowCancel?: Flag;
  isHideHistory?: Flag;
  isShowSend?: Flag;
  /** 0 nothing may change, 1 the fields, 2 the photos and the fields without the serial, 3 all. */
  isEditInfo?: Flag;
  /** The minimum number of photos. */
  numPhoto?: Flag;
  /** 1: the invoice can be sent without a photo, unless `numPhoto` requires some. */
  isLockCheckImage?: Flag;
  /** JSON: the tabs, in the first invoice only. */
  masterList?: Text;
  /** JSON: its photos at the server. */
  listPhoto?: Text;
  /** JSON: its earlier verifications. */
  listResult?: Text;
  /** JSON: its fields. */
  listMasterEdit?: Text;
  /** JSON: the settings of the fields. */
  config?: Text;
  /** 1: there are unsent changes. */
  isChanged?: 0 | 1;
}

export interface Tab {
  id: number;
  name: string | null;
}

/** A photo of an invoice; 1 in `isPhotoSystem`: the server has it. */
export type InvoicePhoto = Partial<PhotoInfo> & { isPhotoSystem?: Flag };

export interface Verification {
  dataInput?: Text;
  dataPhoto?: Text;
  createdDate?: Text;
}

export interface InvoiceField {
  ref_Code: string;
  /** The member of the invoice that it changes. */
  ref_Name: string;
  ref_Id?: Flag;
  nameVN?: Text;
  name?: Text;
  textValue?: Text;
  numberValue?: Flag;
  /** For the serial: 1 and 3 require one, 2 and 3 allow any length. */
  isRequired?: Flag;
  filterList?: Text;
}

export const fieldsOf = ({ listMasterEdit }: Invoice) => listIn<InvoiceField>(listMasterEdit) ?? [];

export const hasDigitSerial = ({ config }: Invoice) =>
  isOn(recordIn<{ serialOnlyNumber: Flag }>(config)?.serialOnlyNumber);

/** Whether a field shows only digits. */
export const showsDigits = (invoice: Invoice, ref_Code: string) => ref_Code === 'template' && hasDigitSerial(invoice);

export const mayChangePhotos = ({ isEditInfo }: Invoice) => isOn(isEditInfo, 2) || isOn(isEditInfo, 3);

/** The photos of an invoice: those on the server and the unsent ones on the phone. */
export const photosOf = ({ listPhoto }: Invoice, waiting: readonly InvoicePhoto[]): InvoicePhoto[] => [
  ...(listIn<InvoicePhoto>(listPhoto) ?? []),
  ...waiting,
];

/** Returns what changes in the invoice when the user types into a field; {} if the field can't be changed. */
export function changed(invoice: Invoice, { ref_Code, ref_Name }: InvoiceField, text: string): Partial<Invoice> {
  const { isEditInfo } = invoice;
  if (!Number(isEditInfo)) return {};
  if (ref_Name === 'serial') {
    const mayChange = hasDigitSerial(invoice) && (isOn(isEditInfo) || isOn(isEditInfo, 3));
    return mayChange ? { serial: text.replace(/\D/g, '') } : {};
  }
  if (ref_Code === 'phone') return { [ref_Name]: typedPhone(text, invoice[ref_Name as keyof Invoice]) };
  return { [ref_Name]: showsDigits(invoice, ref_Code) ? text.replace(/\D/g, '') : text };
}

/** The status of invoices that are verified in two steps: first the photos, then the serial. */
export const inSteps = 4;

/** The invoice after the server has accepted it with these photos. */
export function accepted(invoice: Invoice, end: 'submit' | 'cancel', photos: readonly InvoicePhoto[]): Invoice {
  const sent = photos.map((photo) => ({
    ...photo,
    photoPath: serverPath(photo.photoDate, photo.photoPath),
    isPhotoSystem: 1,
  }));
  const staysOpen = end === 'submit' && invoice.status === inSteps;
  return {
    ...invoice,
    isChanged: 0,
    // The photos of a cancelled invoice stay on the phone.
    ...(end === 'submit' && { listPhoto: JSON.stringify(sent) }),
    ...(staysOpen
      ? { isEditInfo: invoice.serial ? 0 : 1 }
      : { status: end === 'submit' ? 2 : -2, isShowSend: 0, isEditInfo: 0 }),
  };
}
