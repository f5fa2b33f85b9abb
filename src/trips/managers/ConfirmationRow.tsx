import { StyleSheet, View } from 'react-native';
import { space } from '@/Themes/tokens';
import { ItemDetailView, type ItemProps } from './ItemDetailView';
import { type Decision, type Decisions, linesIn, type TripConfirmRow, type Version, versions } from './rows';

export const PlanTrip = (props: ItemProps) => <ItemDetailView {...props} title="Plan" />;
export const ActualTrip = (props: ItemProps) => <ItemDetailView {...props} title="Actual" />;

const cards = { jsonPlan: PlanTrip, jsonActual: ActualTrip };

interface Props {
  row: TripConfirmRow;
  decisions: Decisions;
  /** Decisions are being sent. */
  isBusy: boolean;
  onDecide: (version: Version, decision: Decision) => void;
}

/** A trip as it was planned and as it was made, side by side. */
export const ConfirmationRow = ({ row, decisions, isBusy, onDecide }: Props) => (
  <View style={styles.row}>
    {versions.map((version) => {
      const [item] = linesIn(row, version);
      const Trip = cards[version];
      return (
        item && (
          <View key={version} style={styles.half}>
            <Trip
              item={item}
              name={version}
              reason={decisions[version]?.ConfirmNote}
              isBusy={isBusy}
              onDecide={(decision) => onDecide(version, decision)}
            />
          </View>
        )
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: space.xs, paddingBottom: space.m },
  // Also if the trip has only one version.
  half: { width: '50%', paddingHorizontal: space.xs },
});
