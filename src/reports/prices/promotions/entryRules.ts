/*
 * Decides whether a promotion may be saved, and which message tells the user what is missing.
 * Small factories build rules that return false when all is well, or a text with the field it
 * belongs to. They are put together in one ordered list when the module loads: what is required in
 * general, what the settings switch on, then what the edition adds.
 */
import type { Check, Checks } from '@/core/checks/checks';
import { type Flag, isOn } from '@/core/format/read';
import { glnApp, ofEdition, ravenelApp, sorvelApp } from '@/editions/config';
import type { Promotion } from '@/storage/prices/promotions';
import { has } from '../../kit/rules/rows';

/** The settings of the report. */
export interface PromotionSettings {
  isCheckTitle?: Flag;
  isCheckContent?: Flag;
  isCheckImage?: Flag;
  /** The minimum number of photos. */
  limitPhoto?: Flag;
  /** On: the list of promotions offers only the camera for photos. */
  isHideUpload?: Flag;
}

/** What is checked before a promotion is saved. */
interface Facts {
  entry: Partial<Promotion>;
  settings: PromotionSettings;
  photos: number;
}

/**
 * Gives false to let the entry pass, or the message that stops it.
 */
type Rule = Check<Facts>;

const isChosen =
  (field: 'competitorId' | 'categoryId', text: string): Rule =>
  ({ entry }) =>
    !has(entry[field]) && { text, by: 'toast', at: { field } };

/**
 * Days are numbers such as 20270105, so a later day is a greater number: 20270105 to 20270104
 * stops, equal days pass. An undefined day becomes NaN, and the comparison then lets the entry
 * pass.
 */
const daysAreInOrder: Rule = ({ entry: { fromDate, toDate } }) =>
  Number(fromDate) > Number(toDate) && {
    text: 'Vui lòng chọn (từ ngày) sau (đến ngày)',
    by: 'toast',
    at: { field: 'fromDate' },
  };

const texts = {
  titlePromotion: {
    empty: 'Vui lòng không để trống tựa đề chương trình.',
    short: 'Tựa đề chương trình ngắn, nhập ít nhất 5 ký tự',
  },
  content: { empty: 'Vui lòng không để trống nội dung.', short: 'Nội dung ngắn, nhập ít nhất 5 ký tự' },
};

/**
 * Takes out the space character alone; line breaks and tabs still count.
 */
const withoutBlanks = (text: string) => text.replaceAll(' ', '');

/** Requires at least five characters in a text. `counted` returns those that count, by default all except blanks. */
const isWritten =
  (field: keyof typeof texts, counted: (text: string) => string = withoutBlanks): Rule =>
  ({ entry }) => {
    const { empty, short } = texts[field];
    const text = entry[field] ?? '';
    // The length is taken from the counted characters, but the message from the raw text: three
    // blanks count as 0 and are told to be short, not empty.
    return counted(text).length < 5 && { text: text ? short : empty, by: 'toast', at: { field } };
  };

/**
 * With the setting off, the rule is not run at all.
 */
const whenOn =
  (setting: keyof PromotionSettings, rule: Rule): Rule =>
  (facts) =>
    isOn(facts.settings[setting]) && rule(facts);

const hasPhotos: Rule = ({ settings, photos }) => {
  // A limit that is missing, 0 or not a number becomes 1, so the rule asks for at least one photo
  // once it is on. With a limit of 3, 2 photos stop the form.
  const least = Number(settings.limitPhoto) || 1;
  return (
    photos < least && {
      text: `Vui lòng chụp hình ảnh chương trình, ít nhất ${least} tấm hình`,
      by: 'toast',
      at: { field: 'photos' },
    }
  );
};

/**
 * These hold whatever the settings say. `String` returns the text unchanged, so blanks count
 * towards the five characters there.
 */
const ofThisEdition = ofEdition<Checks<Facts>>(
  {
    [ravenelApp]: [isWritten('titlePromotion', String), isWritten('content', String)],
    [glnApp]: [isWritten('content')],
  },
  [],
);

/**
 * The order decides which message comes first when several rules fail. In the `sorvelApp` edition
 * the category's place holds false instead of a rule, so a category is not required.
 */
export const entryChecks: Checks<Facts> = [
  isChosen('competitorId', 'Bạn chưa chọn hãng'),
  ofEdition({ [sorvelApp]: false }, true) && isChosen('categoryId', 'Bạn chưa chọn ngành hàng'),
  daysAreInOrder,
  whenOn('isCheckTitle', isWritten('titlePromotion')),
  whenOn('isCheckContent', isWritten('content')),
  whenOn('isCheckImage', hasPhotos),
  ...ofThisEdition,
];
