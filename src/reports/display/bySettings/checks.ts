/*
 * Turns the settings into an ordered list of checks on the products, photos and visit of a report.
 * A check gives back a stop, with its text and often the place to go to, or nothing if the report
 * may go on. What counts as filled in or as displayed is defined once in `checksOf` and passed to
 * the checks that need it, so they agree on it. Switches are read when the list is built, and one
 * that is off leaves `false` in its place.
 */
import { type Check, type Checks, online } from '@/core/checks/checks';
import { removeDuplicate } from '@/core/format/lists';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { groupsOf } from '@/photos/report/groups';
import { countPhotos, isShort, missingPhotos } from '@/photos/report/minimums';
import type { DisplayedProduct } from '@/storage/display/products';
import { gapsAreExplained, isEntered, notesHold, numbersHold } from '../../kit/rules/entries';
import { enoughPhotos, firstShort, photosBySettings, placeOf } from '../../kit/rules/photos';
import { among, eachRow, has, someRow } from '../../kit/rules/rows';
import { type DisplayFacts, ofProducts } from '../frame/checks';
import { newDisplays, sureOfNewDisplays } from '../frame/newDisplays';
import { inputsOf, leastNew, notesOf, type RuleSettings, ruledInputsOf } from './settings';

type Products = readonly DisplayedProduct[];

/** The categories of the products. The type of a photo contains the `key` of its category. */
const categoriesOf = (products: Products) =>
  removeDuplicate(products, 'categoryId').map((row) => ({ key: row.displayRef ?? '', name: row.categoryName, row }));

/** Every category needs a number of shelves and, unless that is 0, photos of them. */
const shelvesAreCounted =
  ({ ImageByList }: RuleSettings, isFilled: (row: object) => boolean): Check<DisplayFacts> =>
  ({ products, photos }) => {
    // One row per category is enough, since the form gives the same count to all rows of a
    // `displayRef`. A category with nothing filled in has no row here, so its count is undefined
    // below.
    const entered = removeDuplicate(products.filter(isFilled), 'categoryId');
    // Goes through all products, not just the filled ones, so an untouched category is asked for
    // its number, too.
    for (const category of categoriesOf(products)) {
      const { key, name, row } = category;
      const count = entered.find(({ categoryId }) => categoryId === row.categoryId)?.quantityShelves;
      const text = phrase`Bạn chưa nhập quầy kệ ngành hàng : ${name} !!`;
      // Must come before the test for 0: an empty count stops the send, while an entered 0 is an
      // answer and skips the photos.
      if (!has(count)) return { text, by: 'toast', at: { row, field: 'quantityShelves' } };
      if (Number(count) === 0) continue;
      // The other photo groups of the category are not tested here, whatever number they ask for.
      const groups = groupsOf(ImageByList, key).filter(({ nameVN }) => nameVN?.includes('Quầy kệ'));
      // Only the first group that lacks photos is reported; the next one shows up at the next try.
      const [short] = missingPhotos(photos, { category, groups });
      if (!short) continue;
      const ask = phrase`${name}: Vui lòng chụp tối thiểu ${short.needed} tấm hình cho ${short.group?.nameVN}!!`;
      return { text: ask, by: 'toast', at: placeOf(short) };
    }
  };

/** Every category with a new display needs photos. */
const newDisplaysHavePhotos =
  (settings: RuleSettings, isShown: (row: DisplayedProduct) => boolean): Check<DisplayFacts> =>
  async ({ products, photos, visit }) => {
    const by = isOn(settings.isTakeTemplate) ? 'inGroups' : 'contains';
    // A missing or zero setting becomes 1, so this check never accepts a category with no photos.
    const least = Number(settings.numPhotoByProduct) || 1;
    // Products without a quantity are left out before the comparison, so a category without a new
    // display is not asked for photos.
    const found = await newDisplays(products.filter(isShown), visit, leastNew(settings));
    for (const category of categoriesOf(found)) {
      // With `least` at 2 and one photo of type "TV", Tivi is short and the text ends in (1/2).
      const short = countPhotos(photos, { category, least, by }).find(isShort);
      if (!short) continue;
      const text = phrase`Vui lòng chụp tối đa ${least} tấm hình cho ${category.name}. (${short.taken}/${least})`;
      return { text, by: 'toast', at: placeOf(short) };
    }
  };

/** What the settings ask for before the report is sent. */
export function checksOf(settings: RuleSettings): Checks<DisplayFacts> {
  // Rules come only from inputs that the settings name, while `isFilled` below falls back to the
  // usual ones. Without `listInput`, a quantity of 5 with a price of 500 is therefore filled in,
  // but neither number is tested.
  const inputs = ruledInputsOf(settings);
  const notes = notesOf(settings);
  const isFilled = isEntered(inputsOf(settings), notes);
  // Stricter than `isFilled`: a product with a price of 2000 and no quantity is filled in but not
  // displayed.
  const isShown = (row: DisplayedProduct) => isFilled(row) && has(row.quanity);
  // With the switch off, categories without any entry need their photos as well.
  const photographed = ({ products }: DisplayFacts) =>
    categoriesOf(isOn(settings.isCheckByDisplay) ? products.filter(isShown) : products);

  const ofInput = (text: string, title: string) => (input: { name: string }, row: DisplayedProduct) => ({
    text: phrase`${text} ${input.name} sản phẩm ${row.productName} - ${row.categoryName}`,
    title,
  });
  const noNote = ({ name }: { name: string }, row: DisplayedProduct) => ({
    text: phrase`Chưa nhập ${name} ${row.productName} ngành hàng ${row.categoryName}`,
    title: 'Ghi chú',
  });
  // Gates both checks of notes below. The notes still count in `isFilled` when it is off.
  const hasNotes = isOn(settings.isNoteBySKU);
  // The order decides which message comes first. The question to the user follows the checks of
  // the data, so it is not asked for a report that fails them, and the connection is tested last,
  // after the answer.
  return [
    isOn(settings.isNeedShelve) && shelvesAreCounted(settings, isFilled),
    isOn(settings.imageByCate) && isOn(settings.isCheckByProduct) && newDisplaysHavePhotos(settings, isShown),
    // These two settings count only as numbers, not as texts.
    settings.isConstraint === 1 && enoughPhotos((facts) => photosBySettings(settings, photographed(facts)), firstShort),
    settings.isDisplayBlank !== 1 &&
      ofProducts(
        someRow(isShown, {
          text: 'Hoàn thành báo cáo trước khi gửi dữ liệu lên hệ thống',
          title: 'Dữ liệu báo cáo',
        }),
      ),
    ofProducts(
      eachRow(
        numbersHold(inputs, {
          missing: ofInput('Chưa nhập', 'Thông báo'),
          wrong: ofInput('Sai định dạng', 'sản phẩm'),
        }),
        hasNotes && isOn(settings.isCheckNote) && among(isShown, notesHold(notes, { missing: noNote })),
      ),
      isFilled,
    ),
    hasNotes && isOn(settings.isConstraintEmpty) && ofProducts(eachRow(gapsAreExplained(inputs, notes, noNote))),
    sureOfNewDisplays(settings, leastNew(settings)),
    online('toast'),
  ];
}
