/*
 * Checks the numbers, products and photos of sub-categories. `productsFault` serves a required
 * content of the kind "PRODUCT" and also demands at least one trainee, while `categoryFault` looks
 * at a single category and has stricter rules for a 0. Both walk the sub-categories in order,
 * return the first fault and ask for photos only once the number itself is in order.
 */
import { isOn, someIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { has, isPositive } from '../../../kit/rules/rows';
import { refusal } from '../fieldStaff';
import {
  type Facts,
  type Fault,
  firstFault,
  inCategory,
  lacksOwnPhotos,
  leastOfEach,
  missing,
  trainees,
} from './facts';
import {
  type Content,
  isCategory,
  photoTypeOf,
  type SubCategory,
  subCategoriesOf,
  type TrainingCategory,
} from './rows';

const hasProducts = ({ productList }: SubCategory) => !!someIn(productList);

const uncounted = (category: TrainingCategory, one: SubCategory) =>
  refusal(phrase`Ngành hàng ${one.name} bạn chưa điền số lượng FSM!`, inCategory(category, one));

function lacksPhotos({ photos, settings }: Facts, category: TrainingCategory, one: SubCategory): Fault {
  // Both settings matter: with `imageBySubCate` on but `isConstrainImage` off, `leastOfEach` gives
  // 0 and no photo is needed.
  if (!isOn(settings.imageBySubCate) || !isPositive(one.quantityFSM)) return;
  const group = photoTypeOf.subCategory(category, one);
  // The type must be equal, not just contained: FSM_REPORT_5_11 contains FSM_REPORT_5_1 but
  // belongs to sub-category 11, not 1.
  const taken = photos.filter(({ photoType }) => photoType === group).length;
  return lacksOwnPhotos(
    phrase`Ngành hàng ${one.name}`,
    taken,
    leastOfEach(settings),
    inCategory(category, one, { group }),
  );
}

/** Checks a required content that is entered by product category. */
export function productsFault(content: Content, facts: Facts): Fault {
  const categories = facts.rows.filter(isCategory);
  const fault = firstFault(categories, (category) =>
    firstFault(subCategoriesOf(category), (one) => {
      // A number of 0 is short only if products are chosen. Without a number, either products or a
      // leftover `contentTraining` shows that something was begun. An untouched sub-category
      // passes.
      const isShort = has(one.quantityFSM)
        ? hasProducts(one) && !isPositive(one.quantityFSM)
        : hasProducts(one) || has(one.contentTraining);
      return isShort ? uncounted(category, one) : lacksPhotos(facts, category, one);
    }),
  );
  // Without a fault, there must still be a trainee in some sub-category, as untouched ones and a 0
  // without products get this far.
  if (fault || trainees(categories).length) return fault;
  const [first] = categories;
  // Leads to the first sub-category of the first category. If there are no categories, the refusal
  // has no place.
  return missing(content, first && inCategory(first, subCategoriesOf(first)[0]));
}

/** Checks a category, whether or not a content is required. */
export const categoryFault = (category: TrainingCategory, facts: Facts): Fault =>
  firstFault(subCategoriesOf(category), (one) => {
    const { name, quantityFSM } = one;
    // Refused even without products, a case that `productsFault` lets pass. An empty number is not
    // a 0 and goes on to the next rule.
    if (quantityFSM === 0)
      return refusal(phrase`Ngành hàng ${name} số lượng học viên không được bằng 0!`, inCategory(category, one));
    // Unlike in `productsFault`, a leftover `contentTraining` alone is no fault here.
    if (hasProducts(one) && !has(quantityFSM)) return uncounted(category, one);
    return lacksPhotos(facts, category, one);
  });
