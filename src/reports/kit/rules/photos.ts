import type { Check, Place, Stop } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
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
  const isByCategory = isOn(isTakeByCate);
  if (!isOn(isConstraint)) return [];
  if (least > 0) {
    if (!isByCategory || !isOn(imageByCate)) return [{ least, isUnsentOnly: true }];
    return categories.map((category) => ({ category, least, by: isOn(isTakeTemplate) ? 'inGroups' : 'contains' }));
  }
  if (!isByCategory) return least === 0 ? [{ groups: groupsOf(ImageByList) }] : [];
  return isOn(isTakeTemplate)
    ? categories.map((category) => ({ category, groups: groupsOf(ImageByList, category.key) }))
    : [];
}

/** Returns the refusal for missing photos. */
type Say = (missing: readonly Count[]) => Stop;

/** Names everything that lacks photos, line by line. */
export const inLines: Say = (missing) => ({ text: missing.map((short) => `${askFor(short)}.`).join('\n') });

/** Names only the first thing that lacks photos, with the numbers. */
export const firstShort: Say = ([short]) => ({ text: short && withNumbers(short) });

export function withNumbers(short: Count): string {
  const { category, group, taken, needed } = short;
  if (!category) return askFor(short) + countOf(short);
  return group ? phrase`${category.name}: ${askFor(short)}, ` : `${askFor(short)}. (${taken}/${needed})`;
}

/** The category and the group to which a refusal leads. */
export const placeOf = ({ category, group }: Count): Place => ({ category: category?.key, group: group?.code });

/** Refuses a report with too few photos, by the first rule that is not met. */
export const enoughPhotos =
  <Facts extends { photos: Photos }>(rulesOf: (facts: Facts) => readonly PhotoRule[], say: Say): Check<Facts> =>
  (facts) => {
    for (const rule of rulesOf(facts)) {
      const missing = missingPhotos(facts.photos, rule);
      if (missing[0]) return { by: 'toast', ...say(missing), at: placeOf(missing[0]) };
    }
  };
