/*
 * Checks what was entered for contents other than those by product category. The content from the
 * server supplies the rules and the entry in the report supplies the values, paired by index. Both
 * exported checks first look for the entry and refuse if there is none, then go through the items
 * and return the first fault. Photos are counted by type, against a minimum from the settings or
 * from the item.
 */
import { isOn, listIn, someIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { has, isPositive } from '../../../kit/rules/rows';
import { refusal } from '../fieldStaff';
import {
  type Facts,
  type Fault,
  firstFault,
  inContent,
  lacksOwnPhotos,
  leastOfEach,
  missing,
  toContents,
  trainees,
} from './facts';
import {
  type Content,
  type ContentEntry,
  type ContentItem,
  entryOf,
  isEntry,
  itemsIn,
  itemsOf,
  photoTypeOf,
} from './rows';

function lacksPhotos({ photos }: Facts, entry: ContentEntry, item: ContentItem, least: unknown): Fault {
  const group = photoTypeOf.item(entry.photoType, item);
  // Containment lets the photos of items count for the content as a whole: FSM_REPORT_0_CONTENT_2
  // contains FSM_REPORT_0_CONTENT. A photo without a type is not counted.
  const taken = photos.filter(({ photoType }) => photoType?.includes(group)).length;
  const what = phrase`Nội dung ${item.itemName ?? entry.name}`;
  // A limit that is empty or not a number becomes 0, which needs no photo.
  return lacksOwnPhotos(what, taken, Number(least) || 0, inContent(entry, item, { group }));
}

/**
 * Without an entry, `itemsOf` gives the server's items or a single one with a null id, so there is
 * a field to lead to.
 */
const toFirstItem = (content: Content, { rows }: Facts) => inContent(content, itemsOf(rows, content)[0]);

/** Checks a content of the kind "CONTENT". An item of the server's list and its entered value have the same index. */
export function contentFault(content: Content, facts: Facts, mayBeZero = true): Fault {
  const entry = entryOf(facts.rows, content);
  if (!entry) return missing(content, toFirstItem(content, facts));
  const items = someIn<ContentItem>(entry.filterList);
  const { quantityFSM } = entry;
  // A content without items has no limit of its own, so the settings decide. The null id makes the
  // photo type that of the content itself.
  if (!items) return has(quantityFSM) && lacksPhotos(facts, entry, { id: null }, leastOfEach(facts.settings));
  return firstFault(listIn<ContentItem>(content.filterList) ?? [], (item, index) => {
    const value = items[index]?.itemValue;
    // Must come before the test for a positive value, which would let a 0 pass silently. An empty
    // value is not refused here.
    if (value === 0 && !mayBeZero)
      return refusal(phrase`Nội dung ${item.itemName} không được bằng 0`, inContent(entry, item));
    return isPositive(value) && isOn(item.constraintImage) && lacksPhotos(facts, entry, item, item.imageLimit);
  });
}

/** Checks a content of any kind but "PRODUCT" and "CONTENT". */
export function otherFault(content: Content, facts: Facts): Fault {
  const entry = entryOf(facts.rows, content);
  if (!entry) return missing(content, toFirstItem(content, facts));
  // Values come before photos, so the user is asked for photos only when the numbers are in order.
  return valueFault(content, entry) || checkValueOtherItem(entry, facts) || photoFault(entry, facts);
}

/** Required items need a value. If there are several items and one has a value, another one needs a value, too. */
function valueFault(content: Content, { filterList }: ContentEntry): Fault {
  const items = someIn<ContentItem>(filterList);
  if (!items) return;
  const asked = listIn<ContentItem>(content.filterList) ?? [];
  // A 0 counts only with `isZero` on, and an empty value does not count.
  const isEntered = ({ isZero, isUseGroup }: ContentItem, index: number) => {
    const { itemValue, groupValue } = items[index] ?? {};
    // Such an item has chosen rows instead of a number.
    if (isOn(isUseGroup)) return has(groupValue);
    return isPositive(itemValue) || (itemValue === 0 && isOn(isZero));
  };
  const say = (names: unknown) => `Nội dung ${names} bạn chưa nhập giá trị.`;

  const required = asked.find((item, index) => isOn(item.isRequired) && !isEntered(item, index));
  if (required) return refusal(say(required.itemName), inContent(content, required));
  // With three items and the values 1, null, null, only one is entered, so the rule applies. It
  // needs a positive number somewhere: if all are empty and none is required, nothing is refused.
  const isAlone = asked.length > 1 && asked.filter(isEntered).length < 2;
  if (!isAlone || !items.some(({ itemValue }) => isPositive(itemValue))) return;
  const others = items.filter(({ isRequired }) => !isOn(isRequired));
  const empty = others.find(({ itemValue }) => !isPositive(itemValue));
  // Names all items that are not required, such as "B/C", but leads to the first of them without a
  // positive number.
  return refusal(say(others.map(({ itemName }) => itemName).join('/')), inContent(content, empty));
}

/** Gifts alone are not enough: something else needs trainees, too. */
function checkValueOtherItem(entry: ContentEntry, { rows }: Facts): Fault {
  // The entry may be of another kind than "GIFT". It is then among `others` itself, so its own
  // trainees keep it from being refused.
  const others = rows.filter((row) => !isEntry(row) || row.ref_Code !== 'GIFT');
  const isAlone = trainees([entry]).length > 0 && !trainees(others).length;
  return isAlone && refusal(phrase`Bạn đã nhập nội dung ${entry.name} nhưng chưa nhập các nội dung khác!`, toContents);
}

function photoFault(entry: ContentEntry, facts: Facts): Fault {
  const least = leastOfEach(facts.settings);
  // A minimum of 0 in the settings also switches off the limits of the items.
  if (!least) return;
  return firstFault(itemsIn(entry), (item) => {
    // With the settings on, an item follows its own `imageLimit`, and one without a limit needs no
    // photo. Only the single number of a content without items uses the minimum of the settings.
    const needed = item.id === null ? least : item.imageLimit;
    return isPositive(item.itemValue) && lacksPhotos(facts, entry, item, needed);
  });
}
