/*
 * Lets an employee propose a correction: shift, reason, note and photos. What is typed or picked
 * goes into `entries` as a partial entry, and `proposalIn` lays it over what was last sent to get
 * the values on screen. Sending runs the checks, collects the photos, builds the plan with
 * `proposalOf` and hands it to `change`. The photos are kept apart from the entry, but under the
 * same key.
 */
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FaultPlace, useFault } from '@/components/form/fault';
import { chooseOption } from '@/components/pick/OptionSheet';
import { Button } from '@/components/view/Button';
import { runChecks } from '@/core/checks/checks';
import { ToastError } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { WARNING_CONNECT_SERVER } from '@/editions/config';
import { ChosenField } from '@/inputs/ChosenField';
import { EvidenceStrip } from '@/photos/evidence/EvidenceStrip';
import { useEvidenceOf } from '@/photos/evidence/useEvidence';
import { useEntryPhotos } from '@/photos/useEntryPhotos';
import { PostFile } from '@/storage/send/photoFiles';
import { space } from '@/Themes/tokens';
import { masterListsNow } from '../masterLists';
import { type Entry, isOwn, proposalChecks, proposalIn, proposalOf } from './changes';
import { type IssueDay, keyOf } from './days';
import { photoType } from './keptEvidence';
import { Deadline } from './SentDay';
import type { useDays } from './useDays';
import { type Entries, useEntry } from './useEntry';

interface Props {
  day: IssueDay;
  entries: Entries<Entry>;
  days: ReturnType<typeof useDays>;
}

/** What an employee proposes for a day. */
export function ProposalForm({ day, entries, days: { isChanging, change } }: Props) {
  // Entries and photos are both found by this key. Another form of key would separate a day from
  // the photos already taken for it.
  const key = keyOf(day);
  const reportId = useAppState((state) => state.kpiinfo.kpiId ?? state.kpiinfo.id);
  const [entry, edit] = useEntry(entries, key, {});
  const [fault, showPlace] = useFault();
  // Worked out on each render and never stored, so `entry` holds only what the user touched. With
  // an empty entry the form shows the last proposal.
  const proposal = proposalIn(day, entry);
  const taken = useEntryPhotos({ photoType, photoDesc: key, withSent: true }, { reportId });
  const evidence = useEvidenceOf(taken, { deletableFrom: 2 });

  const chooseShift = async () => {
    const lists = await choices();
    if (!lists) return;
    const options = lists.shifts.map(({ ShiftCode, ShiftName }) => ({
      id: ShiftCode,
      name: ShiftName ?? String(ShiftCode),
    }));
    const shiftCode = await chooseOption({ title: 'Chọn ca', options, chosen: [proposal.shiftCode] });
    // The code is what gets sent; the name is kept only for display, so that the field needn't
    // load the lists again. A falsy result leaves the entry alone.
    if (shiftCode) edit({ shiftCode, shiftName: options.find(({ id }) => id === shiftCode)?.name });
  };
  const chooseReason = async () => {
    const lists = await choices();
    if (!lists) return;
    const options = lists.reasons.map(({ Reason }) => ({ id: Reason, name: Reason }));
    // Null records that the reason was taken back. With undefined, `proposalIn` would bring back
    // the reason that was last sent.
    const onClear = () => edit({ reason: null });
    const chosen = await chooseOption({ title: 'Chọn lí do', options, chosen: [proposal.reason?.Reason], onClear });
    // The whole reason is stored, not just its text, because `isOwn` looks at the code to decide
    // whether the field for the employee's own words appears.
    if (chosen) edit({ reason: lists.reasons.find(({ Reason }) => Reason === chosen) });
  };
  const send = async () => {
    // The checks come first, so a refused proposal neither collects photos nor starts an upload.
    if (!(await runChecks(proposalChecks, { day, proposal }, { showPlace }))) return;
    const photos = await taken.all();
    // Deliberately not awaited: the files go up on their own while the proposal takes its course.
    if (photos.length) void PostFile();
    const plan = proposalOf(day, proposal, photos);
    // The plan already names the photos by server path in `evidence`. The rows are added here
    // because `UpdateSuggestTimeSheet` marks them as sent; it takes them out of the body before
    // the request.
    return change({ ...plan, change: { ...plan.change, photos } }, () => entries.delete(key));
  };
  // While a change is running, the whole form ignores touches, so the entry can't drift from what
  // is being sent.
  return (
    <FaultPlace value={fault}>
      <View pointerEvents={isChanging ? 'none' : 'auto'} style={styles.form}>
        <ChosenField text={proposal.shiftName ?? proposal.shiftCode} hint="Chọn ca" isOpen onPress={chooseShift} />
        <ChosenField text={proposal.reason?.Reason} hint="Chọn lí do" isOpen onPress={chooseReason} />
        {isOwn(proposal.reason) && (
          <Field
            name="ownReason"
            placeholder="Nhập lí do khác"
            value={proposal.ownReason}
            onChange={(ownReason) => edit({ ownReason })}
          />
        )}
        <Field placeholder="Nhập ghi chú" value={proposal.note} onChange={(note) => edit({ note })} />
        <View style={styles.strip}>
          <EvidenceStrip title="Hình ảnh" photos={evidence.photos} columns={5} evidence={evidence} camera="tile" />
        </View>
        <Deadline day={day} />
        <Button icon="paper-plane" title="Gửi đề xuất" busy={isChanging} onPress={send} />
      </View>
    </FaultPlace>
  );
}

/** Returns the shifts and reasons. If they can't be loaded, the user is told. */
async function choices() {
  // Both pickers go through here and stop on an empty result, so the error is shown in one place.
  const lists = await masterListsNow();
  if (!lists) ToastError(WARNING_CONNECT_SERVER);
  return lists;
}

interface FieldProps {
  name?: string;
  placeholder: string;
  value: string;
  onChange: (text: string) => void;
}

const Field = ({ name, placeholder, value, onChange }: FieldProps) => (
  <FormGroup name={name} editable multiline placeholder={placeholder} value={value} handleChangeForm={onChange} />
);

const styles = StyleSheet.create({
  form: { gap: space.s },
  // The strip reaches to the edges of the card.
  strip: { marginHorizontal: -space.l },
});
