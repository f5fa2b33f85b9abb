import { StyleSheet, View } from 'react-native';
import { FieldHead } from '@/components/form/FieldHead';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';
import { ItemFilter } from './ItemFilter';

interface Filter {
  /** The latest or the largest stores come first. */
  newest: boolean;
  /** One of `headcounts`, or null for all stores. */
  headcount?: string | null;
}

interface Props {
  filter: Filter;
  onFilter: (change: Partial<Filter>) => void;
  /** What the stores are sorted by. */
  title: string;
  icon: string;
  /** What the order is called with `newest`, and without it. */
  orders: readonly [newest: string, other: string];
}

/** Whether a store has a promoter of its own. */
const headcounts = ['PC Shop', 'Non-PC Shop'];

/** Sorts and filters a list of stores. */
export const StoreFilters = ({ filter: { newest, headcount }, onFilter, title, icon, orders }: Props) => (
  <>
    <View style={styles.line}>
      <FieldHead title={title} icon={icon}>
        <Button
          kind="quiet"
          icon={newest ? 'arrow-down' : 'arrow-up'}
          title={orders[newest ? 0 : 1]}
          onPress={() => onFilter({ newest: !newest })}
        />
      </FieldHead>
    </View>
    <ItemFilter
      title="Head Count Plan"
      names={headcounts}
      chosen={headcount}
      onChoose={(name) => onFilter({ headcount: name })}
    />
  </>
);

const styles = StyleSheet.create({ line: { paddingHorizontal: space.l } });
