import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ItemFilter } from '@/components/chips/ItemFilter';
import { removeDuplicate } from '@/core/format/lists';
import { dataOf } from '@/core/request/dataOf';
import { useLoaded } from '@/core/view/useLoaded';
import { type AreaFilterRow, DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { space } from '@/Themes/tokens';
import { type AreaFilter, type areaFields, offered } from './areas';

/** The choices that an earlier opening has loaded. */
export interface KnownChoices {
  choices: AreaFilterRow[] | undefined;
  onChoices: (rows: AreaFilterRow[]) => void;
}

interface Props extends KnownChoices {
  /** The menu item that they are for. */
  reportId: number | null | undefined;
  /** What can be chosen, in this order. */
  fields: typeof areaFields;
  area: AreaFilter;
  onChange: (area: AreaFilter) => void;
}

/** Where the stores lie and who supplies them, as the server knows it; each choice leaves what belongs to it. */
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
