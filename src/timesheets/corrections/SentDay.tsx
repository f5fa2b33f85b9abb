/*
 * Draws a proposal as it was sent: shift, reason, notes, photos and, depending on the status, the
 * decision or the time left. It changes nothing itself; callers put a note field and buttons into
 * its slots. `Deadline` is exported because the proposal form shows the same countdown.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { Icon } from '@/components/icon/Icon';
import { calendarTime } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { AppText } from '@/core/view/AppText';
import { EvidenceStrip } from '@/photos/evidence/EvidenceStrip';
import { font, space } from '@/Themes/tokens';
import { CountTime } from './CountTime';
import { type EvidenceEntry, type IssueDay, statuses } from './days';

interface Props {
  day: IssueDay;
  /** The day is the user's own. Without photos, the photo strip is left out. */
  isOwn?: boolean;
  /** The field for the manager's note. */
  note?: ReactNode;
  /** What can be done with the day. */
  children?: ReactNode;
}

/** What was proposed for a day, and what became of it. */
export function SentDay({ day, isOwn, note, children }: Props) {
  // The evidence is JSON text, and without a readable list there are no photos. The position
  // serves as the id, since an entry holds only paths; that is enough for a list that is only
  // shown.
  const photos = (listIn<EvidenceEntry>(day.evidence) ?? []).map(({ photoPath }, id) => ({ id, photoPath }));
  // Status 3 is confirmed and 4 rejected. Only these show the manager's note and the `Decision`
  // lines.
  const isDecided = day.tabId === 3 || day.tabId === 4;
  // The countdown belongs to status 2 alone, where a decision is still awaited. The `note` slot
  // stands above the photos, and `children` come last.
  return (
    <>
      {!!day.shiftCode && <AppText style={styles.shift}>{day.shiftCode}</AppText>}
      <FormGroup multiline value={phrase`Lí do : ${day.subNote}`} />
      {!!day.submitNote && <FormGroup multiline value={`Ghi chú : ${day.submitNote}`} />}
      {isDecided && <FormGroup multiline value={phrase`Quản lí ghi chú : ${day.confirmNote}`} />}
      {note}
      {(!isOwn || photos.length > 0) && (
        <View style={styles.strip}>
          <EvidenceStrip title="Hình ảnh" photos={photos} columns={5} />
        </View>
      )}
      {isDecided && <Decision day={day} />}
      {day.tabId === 2 && <Deadline day={day} />}
      {children}
    </>
  );
}

/**
 * Takes the whole day but needs only `endTime`, which `CountTime` counts down to.
 */
export const Deadline = ({ day }: { day: IssueDay }) => (
  <View style={styles.line}>
    <Icon name="clock" size={14} />
    <AppText>{'Đếm ngược : '}</AppText>
    <CountTime endTime={day.endTime} />
  </View>
);

function Decision({ day: { tabId, confirmTime, confirmBy } }: { day: IssueDay }) {
  // The same name fills both lines, so the wording follows the status: for `tabId` 3 they speak of
  // "Xác nhận", for 4 of "Từ chối".
  const name = statuses.find(({ id }) => id === tabId)?.name;
  return (
    <View>
      <View style={styles.line}>
        <Icon name="clock" size={14} />
        <AppText style={styles.small}>{phrase` Thời gian ${name} : ${calendarTime(confirmTime)}`}</AppText>
      </View>
      <View style={styles.line}>
        <Icon name="user" size={14} />
        <AppText style={styles.small}>{phrase`${name} bởi : ${confirmBy}`}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  shift: { fontWeight: '700' },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingVertical: space.xs },
  // The strip reaches to the edges of the card.
  strip: { marginHorizontal: -space.l },
  small: { flex: 1, fontSize: font.small },
});
