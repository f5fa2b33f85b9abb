import { useRef } from 'react';
import { phrase } from '@/core/format/text';
import type { Navigation } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { photoSettings } from '@/photos/report/groups';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { addByHand } from './adding/InputNewProduct';
import { draftOf } from './adding/useNewModel';
import { type ModelInput, useInputs } from './inputs';
import { enterNumbers } from './keypad/InputItemProduct';
import { MenuButton } from './MenuButton';
import { ModelCard } from './ModelCard';
import { byCategory, ModelForm } from './ModelForm';
import { type Model, useModels } from './useModels';

interface Props {
  navigation: Navigation;
  report: VisitReport;
}

const searchIn = ['productName', 'categoryName', 'subCategory'] as const;
const levels = [byCategory, { by: 'subCatId', title: ({ subCategory }: Model) => subCategory ?? '' }] as const;
const titleOf = (brand: string | null, count: number) => (count ? phrase`${brand} (${count})` : (brand ?? ''));

/** The models of other brands. Their numbers are entered in a sheet that has its own number keys. */
export function ViewListProduct({ navigation, report }: Props) {
  const { ImageByList } = photoSettings(useAppState((state) => state.kpiinfo));
  const inputs = useInputs();
  const models = useModels(report);
  const chosen = useRef<ModelInput>(undefined);
  const [, run] = useBusy();
  const { isFree, form, places, add, remove, clear } = models;
  return (
    <ModelForm
      models={models}
      searchIn={searchIn}
      levels={levels}
      titleOf={titleOf}
      renderRow={(row, index) => (
        <ModelCard
          row={row}
          index={index}
          inputs={inputs}
          onEdit={() => isFree && run(() => enterNumbers({ row, inputs, chosen, onChange: form.onChange }))}
          onRemove={remove}
        />
      )}
      renderMenu={(brand, filters) => (
        <MenuButton
          filters={filters}
          isClosed={report.isClosed}
          onAdd={() => {
            if (!brand || !places) return;
            void run(async () => {
              const isAdded = await addByHand({
                draft: draftOf(report.visit),
                places,
                inputs,
                add: (model) => add(model, brand),
              });
              if (isAdded) filters.showAll();
            });
          }}
          onClear={() => clear().then(filters.showAll)}
          onPhotos={() =>
            navigation.navigate('photogroup', {
              Status: report.isClosed ? 1 : 0,
              hideIcon: true,
              dataImageList: ImageByList ?? [],
            })
          }
        />
      )}
    />
  );
}
