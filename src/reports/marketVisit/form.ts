import type { Check, Stop } from '@/core/checks/checks';
import { listIn } from '@/core/format/read';
import type { PhotoInfo } from '@/core/state/types';

type Flag = number | string | null;

/** A line of the form as the server defines it; it may ask for several things. */
export interface FormLine {
  Id: number;
  ItemName: string;
  /** The type of its photos. */
  Code: number | string | null;
  /** 1: a number; 2: one for each entry. */
  NumberValue?: Flag;
  /** 1: one of the entries. */
  SelectValue?: Flag;
  /** 1: photos. */
  ImageItem?: Flag;
  /** The entries as a JSON text. */
  FilterList?: string | null;
  ItemValue?: string | null;
}

export interface NumberEntry {
  ItemName: string;
  ItemValue?: string | null;
}

export interface ChoiceEntry {
  code: number | string;
  itemName: string;
  isColor?: string | null;
}

export const isOn = (flag: Flag | undefined, value = 1) => Number(flag) === value;
export const photoTypeOf = ({ Code }: FormLine) => String(Code);
export const entriesOf = <Entry>({ FilterList }: FormLine) => listIn<Entry>(FilterList) ?? [];

/** The line with another text in one of its entries. */
export const withEntry = (line: FormLine, place: number, ItemValue: string): Partial<FormLine> => ({
  FilterList: JSON.stringify(
    entriesOf<NumberEntry>(line).map((entry, index) => (index === place ? { ...entry, ItemValue } : entry)),
  ),
});

export interface FormSettings {
  /** 1: the lines with photos need some. */
  isCheckImage?: Flag;
  /** 1: all photos of the report count for each line. */
  checkByCode?: Flag;
  /** The least number of photos. */
  limitPhoto?: Flag;
}

export interface Form {
  lines: readonly FormLine[];
  photos: readonly Pick<PhotoInfo, 'photoType'>[];
  settings: FormSettings;
}

/** Before the form is sent; the first line that lacks something is named. */
export const isComplete: Check<Form> = ({ lines, ...form }) => {
  for (const line of lines) {
    const stop = missingValue(line) ?? missingPhotos(line, form);
    if (stop) return stop;
  }
};

/** This line counts entry by entry. */
const byEntry = 1;

function missingValue(line: FormLine): Stop | undefined {
  const empty = line.Id === byEntry && entriesOf<NumberEntry>(line).find(({ ItemValue }) => !ItemValue);
  if (empty) return { text: `Chưa nhập dữ liệu ${line.ItemName} - ${empty.ItemName}`, by: 'toast' };
  if (line.Id !== byEntry && !line.ItemValue) return { text: `Chưa nhập dữ liệu ${line.ItemName}`, by: 'toast' };
}

function missingPhotos(line: FormLine, { photos, settings }: Omit<Form, 'lines'>): Stop | undefined {
  if (!isOn(line.ImageItem) || !isOn(settings.isCheckImage)) return;
  const isShared = isOn(settings.checkByCode);
  const taken = photos.filter(({ photoType }) => isShared || photoType === photoTypeOf(line)).length;
  const needed = Number(settings.limitPhoto) || 1;
  if (taken >= needed) return;
  const ofLine = isShared ? '' : `"của ${line.ItemName}" `;
  const count = `báo cáo (${taken}/${needed})`;
  return { text: taken ? `Chưa chụp đủ hình ${ofLine}của ${count}` : `Chưa chụp hình ${ofLine}${count}` };
}
