import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FaultPlace, useFault } from '@/components/form/fault';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import type { useBusy } from '@/core/view/useBusy';
import { useDraft } from '@/storage/drafts/useDraft';
import { space } from '@/Themes/tokens';
import { ActionPress } from '../../parts/ActionPress';
import type { TripDocument } from '../documents';
import { cancelTrip, carryOverTrip, type Settling, settle } from '../settling';

interface Props {
  document: TripDocument;
  busy: boolean;
  run: ReturnType<typeof useBusy>[1];
  /** Called when the server has accepted an action, or if no answer came. */
  onSettled: () => void;
}

/** The actions for all costs of a trip that the list of the month does not offer. */
export function TripActions({ document: { detail, month }, busy, run, onSettled }: Props) {
  const { yellow, red } = useColors();
  const [fault, showPlace] = useFault();
  const draft = useDraft<{ note: string }>(`TRIP SETTLEMENT ${detail.detailId}`);
  const note = draft.value?.note ?? '';
  const mayCancel = isOn(detail.isCanCancel) && !isOn(detail.isCancelInView);
  const isNextHere = isOn(detail.isCanNext) && !isOn(detail.isCanNextInView);

  const act = (settling: Settling) =>
    run(async () => {
      const answer = await settle(settling, showPlace);
      if (answer?.isAccepted) await draft.end();
      // If no answer came, the trips of the month show what the server did.
      if (answer?.isAccepted || answer?.isLost) onSettled();
    });
  const write = (text: string) => {
    fault?.end();
    void draft.write({ note: text });
  };
  return (
    <FaultPlace value={fault}>
      <View style={styles.panel}>
        {(mayCancel || isNextHere || isOn(detail.isCanSubmit)) && (
          <FormGroup
            title="Ghi chú"
            name="note"
            multiline
            placeholder="Nhập ghi chú"
            value={note}
            editable={!busy}
            handleChangeForm={write}
          />
        )}
        <View style={styles.actions}>
          {isNextHere && !isOn(detail.isCanNextInView, 2) && (
            <ActionPress
              title="Chuyển kỳ sau cả chuyến"
              colorAction={yellow}
              onPress={() => act(carryOverTrip(detail, note, month))}
            />
          )}
          {mayCancel && (
            <ActionPress title="Bỏ quyết toán" colorAction={red} onPress={() => act(cancelTrip(detail, note))} />
          )}
        </View>
      </View>
    </FaultPlace>
  );
}

const styles = StyleSheet.create({
  panel: { gap: space.s, marginHorizontal: space.l, marginTop: space.m },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: space.s },
});
