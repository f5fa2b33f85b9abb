/*
 * Builds the display screens as thin wrappers around BrandDisplay. One lets the user switch brands
 * with chips, while the others come from one factory and stay with the own brand. They differ in
 * how the rows of the other brands are read and in what follows the send button.
 */
import { useState } from 'react';
import { ChipBar } from '@/components/chips/ChipBar';
import type { ScreenProps } from '@/core/navigation/navigation';
import { alertNotify } from '@/core/overlay/dialogs';
import { useLoaded } from '@/core/view/useLoaded';
import { _competitorName } from '@/editions/config';
import { getCompetiorByTracking } from '@/storage/otherBrands/lists';
import { getCountedCompetitors, getDisplayCompetitorUpload } from '@/storage/otherBrands/rows';
import { BrandDisplay } from './BrandDisplay';

/** The own brand or the others, as the user chooses. */
export function DisplayGLN({ navigation }: ScreenProps) {
  const { data: brands = [] } = useLoaded(getCompetiorByTracking);
  const [brand, setBrand] = useState(_competitorName);
  // As the key below, this mounts a fresh BrandDisplay when the choice moves between the own brand
  // and another. Two other brands both give 'false', so a switch between them keeps the mounted
  // one.
  const isOwn = brand === _competitorName;
  const chips = brands.map(({ name }) => ({ id: name ?? '', name: name ?? '' }));
  return (
    <BrandDisplay
      key={String(isOwn)}
      navigation={navigation}
      isOwn={isOwn}
      readOthers={getDisplayCompetitorUpload}
      sentButton={{ iconRight: 'check' }}
      top={<ChipBar chips={chips} chosen={[brand]} onPress={({ id }) => setBrand(id)} />}
    />
  );
}

/** A screen for the own brand only. The icon replaces the send button once the report is sent. */
const ofOwnBrand = (iconRight: string) => {
  // Made once for each screen, not on each render.
  const sentButton = { iconRight, rightFunc: () => alertNotify('Báo cáo đã khóa') };
  return ({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) => (
    <BrandDisplay
      isOwn
      readOthers={getCountedCompetitors}
      navigation={navigation}
      title={route.params?.titlePage}
      sentButton={sentButton}
    />
  );
};

export const StockOutZofra = ofOwnBrand('check');
export const StockOutVolna = ofOwnBrand('check');
export const DisplayZofra = ofOwnBrand('check-square');
