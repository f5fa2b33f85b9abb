import type { Check, Place } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import type { PhotoInfo } from '@/core/state/types';
import { groupsOf, type PhotoSettings } from '@/photos/report/groups';
import {
  askFor,
  type Count,
  countOf,
  missingPhotos,
  type PhotoCategory,
  type PhotoRule,
} from '@/photos/report/minimums';
import { enteredValue } from '@/storage/visitRows/entered';

type Photos = readonly Pick<PhotoInfo, 'photoType' | 'dataUpload'>[];

/** The photos that a report needs by its settings. */
export function photosBySettings(settings: PhotoSettings, categories: readonly PhotoCategory[] = []): PhotoRule[] {
  const { isConstraint, image, ImageByList, isTakeByCate, isTakeTemplate, imageByCate } = settings;
  const least = Number(enteredValue(image) ?? -1);
  if (!isOn(isConstraint)) return [];
  if (least > 0) {
    if (!isOn(isTakeByCate) || !isOn(imageByCate)) return [{ least, isUnsentOnly: true }];
    return categories.map((category) => ({ category, least, by: isOn(isTakeTemplate) ? 'inGroups' : 'contains' }));
  }
  if (!isOn(isTakeByCate)) return least === 0 ? [{ groups: groupsOf(ImageByList) }] : [];
  if (!isOn(isTakeTemplate)) return [];
  return categories.map((category) => ({ category, groups: groupsOf(ImageByList, category.key) }));
}

/** What the user reads of the photos that one of the rules misses. */
type Say = (missing: readonly Count[]) => string;

/** All of them, line by line. */
export const inLines: Say = (missing) => missing.map((short) => `${askFor(short)}.`).join('\n');

/** The first, with its number. */
export const firstShort: Say = ([short]) => (short ? withNumber(short) : '');

export function withNumber(short: Count): string {
  const { category, group, taken, needed } = short;
  if (!category) return askFor(short) + countOf(short);
  return group ? `${category.name}: ${askFor(short)}, ` : `${askFor(short)}. (${taken}/${needed})`;
}

/** The group that a refusal leads to. */
export const placeOf = ({ category, group }: Count): Place => ({ category: category?.key, group: group?.code });

/** The photos that the settings ask for are there; with `categoriesOf` they may ask for them category by category. */
export const enoughPhotos =
  <Facts extends { photos: Photos }>(
    settings: PhotoSettings,
    say: Say,
    categoriesOf?: (facts: Facts) => readonly PhotoCategory[],
  ): Check<Facts> =>
  (facts) => {
    for (const rule of photosBySettings(settings, categoriesOf?.(facts))) {
      const missing = missingPhotos(facts.photos, rule);
      if (missing[0]) return { text: say(missing), by: 'toast', at: placeOf(missing[0]) };
    }
  };
