import type { Check } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import { refusal, reportLacksPhotos } from '../fieldStaff';
import { categoryFault, productsFault } from './categoryRules';
import { contentFault, otherFault } from './contentRules';
import { type Facts, firstFault, toContents, trainees } from './facts';
import { isEntry } from './rows';

const hasTrainees: Check<Facts> = ({ rows }) =>
  !trainees(rows).length && refusal('Bạn chưa điền thông tin cho bất kì nội dung nào!', toContents);

const byKind = new Map([
  ['PRODUCT', productsFault],
  ['CONTENT', contentFault],
]);

/** Every required content is entered, by the rules of its kind. */
export const checkByMasterList: Check<Facts> = (facts) =>
  firstFault(
    facts.contents.filter(({ isRequired }) => isOn(isRequired)),
    (content) => (byKind.get(content.ref_Code ?? '') ?? otherFault)(content, facts),
  );

/**
 * Checks the categories, and the first content of the kind "CONTENT" as soon as any of that kind has an entry, whether
 * or not they are required.
 */
const rowsHold: Check<Facts> = (facts) => {
  const first = facts.contents.find(({ ref_Code }) => ref_Code === 'CONTENT');
  return firstFault(facts.rows, (row) => {
    if (!isEntry(row)) return categoryFault(row, facts);
    return row.ref_Code === 'CONTENT' && first && contentFault(first, facts, false);
  });
};

const hasPhotos: Check<Facts> = ({ rows, photos, settings }) =>
  reportLacksPhotos(photos.length, settings.image, trainees(rows)[0]);

export const trainingChecks = [hasTrainees, checkByMasterList, rowsHold, hasPhotos];
