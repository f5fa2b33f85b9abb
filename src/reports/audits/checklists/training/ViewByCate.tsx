/*
 * Shows one card per sub-category of a category, with the number of trainees, the photos and the
 * products they were trained on. The component keeps no state: it reads the products from the JSON
 * text in the sub-category and hands edits to `onCount` and `onChange`. A press on the product
 * field loads the products, opens the sheet and turns each press there into a change of that text.
 */
import { GroupedList } from '@/components/list/GroupedList';
import { pickSeveral } from '@/components/pick/PickSheet';
import { listIn } from '@/core/format/read';
import { plainFinder } from '@/core/format/text';
import { _competitorId } from '@/editions/config';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import { getProductByType } from '@/storage/queries/products';
import type { ReportVisit } from '@/storage/send/sendReport';
import { type Change, photoTypeOf, type SubCategory, subCategoriesOf, type TrainingCategory, toggledIn } from './rows';
import { TraineeCard } from './TraineeCard';

interface Props {
  category: TrainingCategory;
  visit: ReportVisit;
  isOpen: boolean;
  onCount: (one: SubCategory, value: number | null) => void;
  /**
   * The change is a function of the current row, not a finished value, so it builds on what the
   * row holds when it is applied.
   */
  onChange: (one: SubCategory, change: Change<SubCategory>) => void;
}

/** How many people were trained in each sub-category, and on which products of the own brand. */
export function ViewByCate({ category, visit, isOpen, onCount, onChange }: Props) {
  const pick = async (one: SubCategory) => {
    const products = await getProductByType(_competitorId);
    // Within the category, products are matched by the name of the sub-category, not by its id. A
    // product whose `subCategory` differs from that name is not offered.
    await pickSeveral({
      title: one.name ?? '',
      rows: products.filter(({ categoryId, subCategory }) => categoryId === category.id && subCategory === one.name),
      id: 'id',
      name: 'name',
      levels: [{ by: 'segment' }],
      searchFor: 'Tìm kiếm sản phẩm',
      find: plainFinder,
      chosen: productsOf(one).map(({ id }) => id),
      // Reads `productList` from the row passed in, not from `one`, which stays as it was when the
      // sheet opened. Otherwise a second press would drop the first. With product 9 stored,
      // pressing 4 stores both, and pressing 9 again leaves 4.
      onPress: (product) =>
        onChange(one, ({ productList }) => ({ productList: JSON.stringify(toggledIn(productList, product)) })),
    });
  };
  return (
    <GroupedList
      rows={subCategoriesOf(category)}
      id="id"
      extraData={isOpen}
      empty="Ngành hàng chưa có sản phẩm"
      renderRow={(one) => (
        <TraineeCard
          heading={one.name}
          name="quantityFSM"
          value={one.quantityFSM}
          onCount={(value) => onCount(one, value)}
          visit={visit}
          photoType={photoTypeOf.subCategory(category, one)}
          isExactType
          isOpen={isOpen}
        >
          <Labelled label="Sản phẩm">
            <ChosenField
              text={productsOf(one)
                .map(({ name }) => name)
                .join('\n')}
              hint="Chọn sản phẩm"
              isOpen={isOpen}
              onPress={() => pick(one)}
            />
          </Labelled>
        </TraineeCard>
      )}
    />
  );
}

/**
 * The fallback to an empty list lets the callers map without a check.
 */
const productsOf = ({ productList }: SubCategory) => listIn<{ id: number; name: string }>(productList) ?? [];
