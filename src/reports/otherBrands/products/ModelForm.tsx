import type { ComponentProps } from 'react';
import { LoadingView } from '@/components/loading/LoadingView';
import { ProductForm } from '../../kit/productForm/ProductForm';
import { has } from '../../kit/rules/rows';
import type { Numbers } from './inputs';
import type { Brand, Model, useModels } from './useModels';

type FormProps = ComponentProps<typeof ProductForm<Model, Brand>>;

interface Props
  extends Pick<
    FormProps,
    'searchIn' | 'filters' | 'levels' | 'titleOf' | 'tools' | 'renderHead' | 'renderMenu' | 'renderRow'
  > {
  models: ReturnType<typeof useModels>;
  /** A model with one of these numbers counts as entered. */
  entries?: readonly (keyof Numbers)[];
}

const everyNumber = ['quantity', 'priceValue', 'netValue', 'fsmValue'] as const;
export const byCategory = { by: 'categoryId', title: ({ categoryName }: Model) => categoryName ?? '' } as const;

/** The models of other brands in a visit, each brand in its tab. */
export function ModelForm({ models, entries = everyNumber, levels = [byCategory], ...form }: Props) {
  const { rows, brands, places } = models;
  if (!rows || !brands || !places) return <LoadingView isLoading title="Đang tải dữ liệu..." />;
  return (
    <ProductForm
      byBrand
      {...models.form}
      {...form}
      rows={rows}
      tabs={brands}
      levels={levels}
      isEntered={(row) => entries.some((name) => has(row[name]))}
    />
  );
}
