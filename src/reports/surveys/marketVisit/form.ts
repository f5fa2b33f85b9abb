import type { Stop } from '@/core/checks/checks';
import { formatNumber } from '@/core/format/numbers';
import { type Flag, isOn, listIn } from '@/core/format/read';
import type { PhotoInfo } from '@/core/state/types';
import type { Question } from '@/inputs/question';
import { missingPhotos } from '@/photos/report/minimums';
import { eachRow } from '../../kit/rules/rows';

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

interface NumberEntry {
  ItemName: string;
  ItemValue?: string | null;
}

interface ChoiceEntry {
  code: number | string;
  itemName: string;
  isColor?: string | null;
}

export const photoTypeOf = ({ Code }: FormLine) => String(Code);
const entriesOf = <Entry>({ FilterList }: FormLine) => listIn<Entry>(FilterList) ?? [];

type Change = Partial<FormLine>;
const placeholder = 'Nhập số lượng';

/** A question for the number of each entry. The text is saved as it was typed. */
function entryQuestions(line: FormLine): Question<Change>[] {
  const entries = entriesOf<NumberEntry>(line);
  return entries.map((entry) => ({
    key: entry.ItemName,
    kind: 'number',
    label: entry.ItemName,
    placeholder,
    isNarrow: true,
    value: formatNumber(entry.ItemValue),
    write: (ItemValue) => ({
      FilterList: JSON.stringify(entries.map((one) => (one === entry ? { ...one, ItemValue } : one))),
    }),
  }));
}

/** All questions of a line. `photos` is the one for its photos. */
export function questionsOf(line: FormLine, photos: Question<Change>): Question<Change>[] {
  const { NumberValue, SelectValue, ImageItem, ItemValue } = line;
  const key = 'ItemValue';
  const choices = isOn(SelectValue) ? entriesOf<ChoiceEntry>(line) : [];
  const own: (Question<Change> | false)[] = [
    isOn(NumberValue) && {
      key,
      kind: 'number',
      placeholder,
      value: ItemValue,
      write: (typed) => ({ ItemValue: typed }),
    },
    isOn(SelectValue) && {
      key,
      kind: 'choice',
      isLine: true,
      choices,
      value: choices.filter(({ itemName }) => itemName === ItemValue),
      write: ({ itemName }) => ({ ItemValue: itemName }),
    },
    isOn(ImageItem) && photos,
  ];
  return [...(isOn(NumberValue, 2) ? entryQuestions(line) : []), ...own.filter((question) => question !== false)];
}

export interface FormSettings {
  /** 1: lines that ask for photos need some. */
  isCheckImage?: Flag;
  /** 1: all photos of the report count for each line. */
  checkByCode?: Flag;
  /** The minimum number of photos. */
  limitPhoto?: Flag;
}

export interface Form {
  rows: readonly FormLine[];
  photos: readonly Pick<PhotoInfo, 'photoType'>[];
  settings: FormSettings;
}

/** The id of the line that needs a value in each of its entries. */
const byEntry = 1;

function valueIsThere(line: FormLine): Stop | undefined {
  const empty = line.Id === byEntry && entriesOf<NumberEntry>(line).find(({ ItemValue }) => !ItemValue);
  const what = `Chưa nhập dữ liệu ${line.ItemName}`;
  if (empty) return { text: `${what} - ${empty.ItemName}`, at: { field: empty.ItemName } };
  if (line.Id !== byEntry && !line.ItemValue) return { text: what, at: { field: 'ItemValue' } };
}

function photosAreThere(line: FormLine, { photos, settings }: Form): Stop | undefined {
  if (!isOn(line.ImageItem) || !isOn(settings.isCheckImage)) return;
  const isShared = isOn(settings.checkByCode);
  const ofLine = { category: { key: photoTypeOf(line) }, by: 'is' } as const;
  const least = Number(settings.limitPhoto) || 1;
  const [short] = missingPhotos(photos, { least, ...(!isShared && ofLine) });
  if (!short) return;
  const whose = isShared ? '' : `"của ${line.ItemName}" `;
  const count = `báo cáo (${short.taken}/${least})`;
  const text = short.taken ? `Chưa chụp đủ hình ${whose}của ${count}` : `Chưa chụp hình ${whose}${count}`;
  return { text, by: 'info', at: { field: 'photos' } };
}

/** The check before the form is sent. It names the first line that lacks something. */
export const isComplete = eachRow<Form>(valueIsThere, photosAreThere);
