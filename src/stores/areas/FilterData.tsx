import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ItemFilter } from '@/components/chips/ItemFilter';
import { removeDuplicate } from '@/core/format/lists';
import { dataOf } from '@/core/request/dataOf';
import { useLoaded } from '@/core/view/useLoaded';
import { type AreaFilterRow, DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { space } from '@/Themes/tokens';
import { type AreaFilter, type areaFields, offered } from './areas';

/** The choices, kept by the caller so that they are loaded only once. */
export interface KnownChoices {
  choices: AreaFilterRow[] | undefined;
  onChoices: (rows: AreaFilterRow[]) => void;
}

interface Props extends KnownChoices {
  /** The menu item whose stores are filtered. */
  reportId: number | null | undefined;
  /** What can be chosen, in this order. */
  fields: typeof areaFields;
  area: AreaFilter;
  onChange: (area: AreaFilter) => void;
}

/**
 * Filters stores by area and dealer, with choices from the server. Each choice narrows the others to what belongs to
 * it.
 */
export function FilterData({ reportId, fields, area, onChange, choices: known, onChoices }: Props) {
  const { data: choices = [], isLoading } = useLoaded(async () => {
    const rows = known ?? (await dataOf<AreaFilterRow[]>((onRows) => DashboardAPI.GetListFilter(reportId, onRows)));
    if (rows?.length) onChoices(rows);
    return rows;
  });
  const rows = offered(choices, area);
  return (
    <View style={styles.groups}>
      {isLoading && <ActivityIndicator />}
      {fields.map(([field, title]) => (
        <ItemFilter
          key={field}
          title={title}
          names={removeDuplicate(rows, field).flatMap((row) => row[field] || [])}
          chosen={area[field]}
          onChoose={(name) => onChange({ ...area, [field]: name })}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ groups: { gap: space.m, paddingBottom: space.l } });
