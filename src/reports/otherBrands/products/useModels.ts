import { removeDuplicate } from '@/core/format/lists';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { getListCategoryDisplay, getListSubCategoryDisplay, getTabCompetitorReport } from '@/storage/otherBrands/lists';
import {
  addItemDisplayCompetitor,
  clearAllDataCompetitor,
  deleteItemDisplayCompetitor,
  getListCompetitorProduct,
  type OtherBrand,
  updateItemCompetitor,
} from '@/storage/otherBrands/rows';
import { useReportRows } from '../../kit/frame/useReportRows';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { type NewModel, rowOf } from './adding/newModel';

/** A model of another brand as a row for `ProductForm`. */
export const asProduct = (row: OtherBrand) => ({
  ...row,
  productId: row.displayCompetitorId,
  productName: row.modelName,
  productCode: null,
});
export type Model = ReturnType<typeof asProduct>;
export type Brand = Pick<OtherBrand, 'divisionId' | 'division'>;

/** The categories and sub-categories for a new model. */
const loadPlaces = async () => ({
  categories: await getListCategoryDisplay(),
  subCategories: await getListSubCategoryDisplay(),
});
export type Places = Awaited<ReturnType<typeof loadPlaces>>;

/** The models of other brands in a visit, and the functions that change them. Every change is saved at once. */
export function useModels(report: VisitReport) {
  const visit = useAppState((state) => state.workinfo);
  const { data: reported } = useLoaded(getTabCompetitorReport);
  const { data: places } = useLoaded(loadPlaces);
  const { rows, isFree, rewrite, form } = useReportRows<Model>({
    report,
    load: async () => (await getListCompetitorProduct(visit)).map(asProduct),
    id: 'productId',
    save: ({ displayCompetitorId }, values) => updateItemCompetitor({ displayCompetitorId, ...values }, visit),
  });
  return {
    rows,
    isFree,
    places,
    // The store may last have had a brand that is not reported any more.
    brands: reported && rows && removeDuplicate<Brand>([...reported, ...rows], 'divisionId'),
    form,
    /** Returns whether the model was added. */
    add: (model: NewModel, brand: Brand) => rewrite(() => addItemDisplayCompetitor([rowOf(model, brand, visit)])),
    /** Undefined once the report is sent. */
    remove: report.isSent ? undefined : (row: Model) => rewrite(() => deleteItemDisplayCompetitor(visit, row)),
    clear: () => rewrite(() => clearAllDataCompetitor(visit, 'model')),
  };
}
