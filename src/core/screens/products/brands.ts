import type { CategoryCount } from '@/storage/queries/catalogue';

export interface Brand {
  name: string;
  count: number;
  categories: CategoryCount[];
}

/** The brands with a product that reports list, each with the number of all its products. */
export function brandsOf(counts: CategoryCount[]): Brand[] {
  const brands = new Map<string, CategoryCount[]>();
  for (const row of counts) {
    const name = row.division ?? '';
    brands.set(name, [...(brands.get(name) ?? []), row]);
  }
  return [...brands]
    .filter(([, categories]) => categories.some(({ reported }) => reported))
    .map(([name, categories]) => ({ name, categories, count: categories.reduce((all, { count }) => all + count, 0) }));
}
