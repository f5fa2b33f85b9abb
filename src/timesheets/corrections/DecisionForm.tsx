/*
 * Lets a manager confirm or reject a proposal, with a note. The note lives in the shared `entries`
 * under the key of the day, is checked by `decisionChecks`, and goes with the decision into
 * `change`. `SentDay` draws the proposal itself and places the note field and the two buttons.
 */
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FaultPlace, useFault } from '@/components/form/fault';
import { Button } from '@/components/view/Button';
import { runChecks } from '@/core/checks/checks';
import { space } from '@/Themes/tokens';
import { type Decision, decisionChecks, decisionOf } from './changes';
import { type IssueDay, keyOf } from './days';
import { SentDay } from './SentDay';
import type { useDays } from './useDays';
import { type Entries, useEntry } from './useEntry';

interface Props {
  day: IssueDay;
  entries: Entries<{ note: string }>;
  days: ReturnType<typeof useDays>;
}

/** A proposal that waits for its manager. After the deadline the server decides whether it still counts. */
export function DecisionForm({ day, entries, days: { isChanging, change } }: Props) {
  // The key contains the status, so a note typed here isn't mixed up with entries for the same day
  // in another status.
  const [{ note }, edit] = useEntry(entries, keyOf(day), { note: '' });
  const [fault, showPlace] = useFault();
  // The decision is also the new status: 3 confirms and 4 rejects.
  const decide = async (decision: Decision) => {
    if (!(await runChecks(decisionChecks, { day, note, decision }, { showPlace }))) return;
    // The note is deleted in a callback given to `change`, not straight after the press, so this
    // form doesn't itself discard what was typed when a decision is tried.
    await change(decisionOf(day, note, decision), () => entries.delete(keyOf(day)));
  };
  const write = (text: string) => edit({ note: text });
  return (
    <FaultPlace value={fault}>
      <SentDay
        day={day}
        note={
          <FormGroup
            name="note"
            editable={!isChanging}
            multiline
            placeholder="Nhập ghi chú"
            value={note}
            handleChangeForm={write}
          />
        }
      >
        <View style={styles.buttons}>
          <Button title="xác nhận" busy={isChanging} onPress={() => decide(3)} style={styles.button} />
          <Button title="Từ chối" kind="danger" busy={isChanging} onPress={() => decide(4)} style={styles.button} />
        </View>
      </SentDay>
    </FaultPlace>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: space.m },
  button: { flex: 1 },
});
