import type { VisitReport } from '../../kit/frame/useVisitReport';
import { askToClear, clearing } from '../../kit/productForm/clearing';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { AddProduct } from './adding/AddProduct';
import { draftOf } from './adding/useNewModel';
import { allInputs } from './inputs';
import { ModelForm } from './ModelForm';
import { RemoveModel } from './RemoveModel';
import { useModels } from './useModels';

interface Props {
  report: VisitReport;
}

const filters = { added: 'Sản phẩm đã thêm', entered: 'Sản phẩm đã nhập' };

const emptying = (clear: () => Promise<unknown>, isSent: boolean) =>
  clearing({ title: 'Xóa dữ liệu đã nhập', ask: askToClear(), isSent, clear });

/** The models of other brands with their fields. Above the models of each brand is a form that adds one. */
export function InputCompetitorReport({ report }: Props) {
  const models = useModels(report);
  const { places, add, remove, clear } = models;
  return (
    <ModelForm
      models={models}
      filters={filters}
      tools={(_, showAll) => [emptying(() => clear().then(showAll), report.isClosed)]}
      renderHead={(brand, showAll) =>
        !report.isClosed &&
        places && (
          <AddProduct
            draft={draftOf(report.visit, brand.divisionId)}
            places={places}
            add={async (model) => {
              const isNew = await add(model, brand);
              if (isNew) showAll();
              return isNew;
            }}
          />
        )
      }
      renderRow={(row, index) => (
        <ProductCard row={row} index={index} fields={allInputs} beside={<RemoveModel row={row} onRemove={remove} />} />
      )}
    />
  );
}

const withoutBonus = allInputs.slice(0, 3);
const entries = ['quantity', 'priceValue'] as const;

/** Like `InputCompetitorReport`, but without bonuses and added models. */
export function InputReport({ report }: Props) {
  const models = useModels(report);
  return (
    <ModelForm
      models={models}
      entries={entries}
      filters={{ entered: 'Xem dữ liệu đã nhập' }}
      tools={(_, showAll) => (report.isClosed ? [] : [emptying(() => models.clear().then(showAll), false)])}
      renderRow={(row, index) => <ProductCard row={row} index={index} fields={withoutBonus} />}
    />
  );
}
