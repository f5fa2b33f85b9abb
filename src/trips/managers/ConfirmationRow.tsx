import { StyleSheet, useWindowDimensions, View } from 'react-native';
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

/** A trip as it was planned and as it was made, side by side unless the letters are too large for it. */
export function ConfirmationRow({ row, decisions, isBusy, onDecide }: Props) {
  const { width, fontScale } = useWindowDimensions();
  // Half of the line also if the trip has only one version.
  const share = width / fontScale < 300 ? '100%' : '50%';
  return (
    <View style={styles.row}>
      {versions.map((version) => {
        const [item] = linesIn(row, version);
        const Trip = cards[version];
        return (
          item && (
            <View key={version} style={[styles.version, { width: share }]}>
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
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.s, paddingHorizontal: space.xs, paddingBottom: space.m },
  version: { paddingHorizontal: space.xs },
});
