import { _competitorId, glnApp, ofEdition } from '@/editions/config';
import { productRows } from '../queries/productQuery';

// The brands and categories that the reports on other brands offer.

/** The brands of a display report: the own one, and in one edition an item for all the others. */
export async function getCompetiorByTracking() {
  const own = await productRows({
    select: { value: 'type', name: 'division' },
    where: { type: _competitorId },
    except: { division: 'null' },
    filled: ['division'],
    distinct: true,
  });
  return [...own.map((brand) => ({ ...brand, orderBy: 0 })), ...others];
}
const others = ofEdition({ [glnApp]: [{ value: 0, name: 'Đối thủ', orderBy: 1 }] }, []);

const filled = ['productCode'] as const;

/** The brands with their market names: only the own brand if `brandId` is its id, otherwise all. */
export const getCompetitorByModel = (brandId?: number) =>
  productRows({
    select: { id: 'type', name: 'marketName' },
    where: { type: brandId === _competitorId ? brandId : null },
    filled,
    distinct: true,
    orderBy: ['type'],
  });

/** The other brands whose models are reported. */
export const getTabCompetitorReport = () =>
  productRows({
    select: { divisionId: 'type', division: 'division' },
    where: { report: 1 },
    except: { type: _competitorId },
    filled,
    distinct: true,
    orderBy: ['type'],
  });

// The categories and sub-categories for a model that the user adds.

export const getListCategoryDisplay = () =>
  productRows({
    select: { categoryId: 'categoryId', categoryName: 'categoryName' },
    filled,
    distinct: true,
    orderBy: ['categoryId'],
  });

export const getListSubCategoryDisplay = () =>
  productRows({
    select: { subCatId: 'subCatId', subCategory: 'subCategory', categoryId: 'categoryId' },
    filled,
    distinct: true,
    orderBy: ['categoryId', 'subCatId'],
  });
