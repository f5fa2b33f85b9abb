import { ScrollView } from 'react-native';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { DayState } from './DayState';
import { listWords } from './dayWords';
import './ReasonSheet';
import { type ListDay, useListDay } from './useListDay';
import { useWorkingInfo } from './useWorkingInfo';

/** Shows the start of the working day, and lets the user end it. */
function StopSheet({ payload, close }: SheetProps<ListDay>) {
  const info = useWorkingInfo(payload.info);
  const { address, busy, mark } = useListDay({ ...payload, info });
  return (
    <ScrollView>
      <DayState info={info} words={listWords} position={payload.position} address={address} busy={busy} onMark={mark} />
      <Button title={listWords.back} kind="plain" onPress={() => close()} />
    </ScrollView>
  );
}

export const offerStop = registerSheet('sheetStartStop', StopSheet);
