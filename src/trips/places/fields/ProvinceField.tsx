/*
 * Renders one end of a trip as a field that opens a list of provinces. A press runs `choose`
 * through `run`; it takes the provinces already loaded or fetches them, waits for a pick and
 * reports it through `onChange`.
 */
import { StyleSheet, View } from 'react-native';
import { FieldHead } from '@/components/form/FieldHead';
import { pickOne } from '@/components/pick/PickSheet';
import { useBusy } from '@/core/view/useBusy';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import { GetProvinceByShop } from '@/storage/trips/trips';
import { space } from '@/Themes/tokens';
import type { FieldProps } from './field';

const ends = {
  provinceFrom: { title: 'Tỉnh đi', icon: 'plane-departure', code: 'provinceCodeFrom' },
  provinceTo: { title: 'Tỉnh đến', icon: 'plane-arrival', code: 'provinceCodeTo' },
} as const;

/** The province in which a trip begins, or ends. */
export function ProvinceField({ place, trip, provinces, onChange }: FieldProps<keyof typeof ends>) {
  const { title, icon, code } = ends[place];
  const name = trip[place];
  const [isBusy, run] = useBusy();
  const choose = async () => {
    // If the provinces aren't there yet, this loads them again, so that the user is told why it fails.
    const rows = provinces.data ?? (await GetProvinceByShop());
    // Rows are identified by their name because the trip entry under `place` holds a name, not a
    // code. The code goes into the same change, so that name and code keep describing one
    // province. Without a pick `onChange` isn't called and the trip stays as it is.
    const chosen = await pickOne({ title, rows, id: 'itemName', name: 'itemName', chosen: [name] });
    if (chosen) onChange({ [place]: chosen.itemName, [code]: chosen.provinceCode });
  };
  return (
    <Labelled name={place}>
      <View style={styles.field}>
        <FieldHead title={title} icon={icon} isRequire />
        <ChosenField
          label={title}
          text={name}
          hint="-- Chọn --"
          isOpen
          isLoading={isBusy}
          onPress={() => run(choose)}
        />
      </View>
    </Labelled>
  );
}

const styles = StyleSheet.create({ field: { gap: space.xs } });
