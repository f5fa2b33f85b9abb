/*
 * Draws one trip of the list and passes the user's decisions on. The row from the server says
 * through its flags what may be done, and the edition narrows that down and chooses costs, notes
 * and replaced trips. The typed reason lives with the caller: it comes in as `reason`, is merged
 * into the row, and goes out with whichever action is pressed. Deleting is the one action that can
 * be stopped here, with a warning and a mark at the reason field.
 */
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FaultPlace, useFault } from '@/components/form/fault';
import { Card } from '@/components/view/Card';
import { isOn, listIn } from '@/core/format/read';
import { alertWarning } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { BusinessTripRow } from '@/storage/trips/trips';
import { space } from '@/Themes/tokens';
import type { TripActions } from '../model/actions';
import { ActionPress } from '../parts/ActionPress';
import { CostItemView } from '../parts/CostItemView';
import { linesOf } from '../parts/costLines';
import { ItemView } from '../parts/ItemView';
import { NumberFormatView } from '../parts/NumberFormatView';
import { periodOf } from '../parts/names';
import type { CardEdition } from './editions';
import { ReplacedTrips } from './ReplacedTrips';
import { isReasonLocked, reasonWanted } from './reason';
import { TripWay } from './TripWay';

export interface CardProps {
  item: BusinessTripRow;
  actions: TripActions;
  /** The reason for a decision; undefined until the user types one. */
  reason: string | undefined;
  /**
   * The card keeps no copy of the text. The caller must hand it back through `reason`, or the
   * field will not show what was typed.
   */
  onReason: (text: string) => void;
  /** Something is being loaded or sent. */
  isBusy: boolean;
}

/**
 * The order here is the order of the buttons. `flag` names the field of the row that turns a
 * button on, `act` the handler in `TripActions`, and `id` is what an edition lists in its
 * `offers`. With `as const` these stay literal types, so a wrong name fails to compile where it is
 * used as a key.
 */
const offers = [
  { id: 'documents', title: 'Chứng từ', flag: 'isDocument', color: 'bluesky', act: 'handlerUploadDocument' },
  { id: 'confirm', title: 'Xác nhận', flag: 'isConfirm', color: 'success', act: 'handlerConfirmTrip' },
  { id: 'edit', title: 'Cập nhật', flag: 'isUpdate', color: 'yellow', act: 'handlerEditTrips' },
  { id: 'delete', title: 'Xoá', flag: 'isDelete', color: 'red', act: 'handlerDeleteTrip' },
  { id: 'again', title: 'Xác nhận lại', flag: 'isReConfirm', color: 'tomato', act: 'handlerReConfirmTrip' },
] as const;

/** A trip of the list: where it leads, when, what it costs, and what can be done with it. */
export function TripCard({ edition, item, actions, reason, onReason, isBusy }: CardProps & { edition: CardEdition }) {
  const colors = useColors();
  const [fault, showFault] = useFault();
  // `keepsReason` selects the stored text that the reason field starts with: `confirmNote` if it
  // is set, `confirmPlan` otherwise. A typed reason comes before both. `tellsAnswer` shows
  // `confirmNote` as a line of its own.
  const { keepsReason, tellsAnswer, replaced } = edition;
  const { note, confirmNote } = item;
  // Actions receive this row, not `item`, so they find the typed reason in `confirmNote`. The test
  // is for undefined, not for emptiness: a user who clears the field sends "" instead of the
  // stored note.
  const row = reason === undefined ? item : { ...item, confirmNote: reason };
  // An edition without `replaced` gives an empty list, even if the row has details, and the button
  // for them is then left out. With "ends" the trips are passed on without their `provinceList`.
  const replacedTrips = (replaced && listIn<BusinessTripRow>(item.tripReplaceDetail)) ?? [];
  // A button needs both the flag of the row and the consent of the edition; an edition without
  // `offers` consents to all. If `isConfirm` and `isDelete` are on and `offers` holds only
  // "confirm", one button remains.
  const offered = offers.filter(({ id, flag }) => isOn(item[flag]) && (edition.offers?.includes(id) ?? true));

  const act = (name: keyof TripActions) => {
    // The check uses `row`, so a reason that was just typed counts. For other actions this is
    // false and they go straight through; for a deletion a non-empty result is the text of the
    // warning.
    const refusal = name === 'handlerDeleteTrip' && reasonWanted(row, edition);
    if (!refusal) return actions[name](row);
    alertWarning(refusal);
    showFault({ field: 'confirmNote' });
  };

  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <View style={styles.lines}>
          <TripWay trip={item} countsStores={edition.countsStores} />
          <ItemView iconName="calendar-alt" value={periodOf(item)} />
        </View>
        {replacedTrips.length > 0 && (
          <ReplacedTrips
            trips={replaced === 'ends' ? replacedTrips.map((trip) => ({ ...trip, provinceList: null })) : replacedTrips}
            isConfirmed={isOn(item.confirmReplace)}
          />
        )}
      </View>
      <View style={styles.lines}>
        {linesOf(edition.costs, item).map((cost) => (
          <CostItemView key={cost.title + cost.icon} cost={cost} />
        ))}
        {typeof note === 'string' && <ItemView iconName="comment-alt" value={`Ghi chú: ${note}`} />}
        {tellsAnswer && typeof confirmNote === 'string' && (
          <ItemView iconName="comment-alt" value={`Quản lí ghi chú: ${confirmNote}`} />
        )}
      </View>
      <AppText style={[styles.total, { color: colors.accent }]}>
        {'Tổng chi phí: '}
        <NumberFormatView value={item.totalSupport} textStyle={[styles.total, { color: colors.accent }]} />
      </AppText>
      {isOn(item.isNotePlan) && (
        <FaultPlace value={fault}>
          <FormGroup
            title="Ghi chú"
            name="confirmNote"
            multiline
            placeholder="Nhập lí do (Nếu có)"
            value={reason ?? (keepsReason ? confirmNote : item.confirmPlan) ?? ''}
            editable={!isBusy && !isReasonLocked(item, edition)}
            handleChangeForm={onReason}
          />
        </FaultPlace>
      )}
      {offered.length > 0 && (
        <View style={styles.actions}>
          {offered.map(({ id, title, color, act: name }) => (
            <ActionPress key={id} title={title} colorAction={colors[color]} onPress={() => act(name)} />
          ))}
        </View>
      )}
    </Card>
  );
}

/**
 * The actions wrap onto further lines, because up to five buttons can be offered at once.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginVertical: space.s },
  head: { flexDirection: 'row', gap: space.s },
  lines: { flex: 1, gap: space.xs },
  total: { fontWeight: '600', textAlign: 'right' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: space.s },
});
