import { useRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace, useFault } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import { runChecks } from '@/core/checks/checks';
import { useBackButton } from '@/core/events/hooks';
import { doubleTap } from '@/core/view/doubleTap';
import { useBusy } from '@/core/view/useBusy';
import { Questions } from '@/inputs/Questions';
import { space } from '@/Themes/tokens';
import type { Choices } from './choices';
import type { Catalogue, Entry, Step } from './entry';
import { questionsOf } from './questions';
import { entryChecks } from './rules';

interface Props {
  title: string | null | undefined;
  entry: Entry;
  data: Catalogue;
  choices: Choices;
  onEnter: (step: Step) => void;
  onSave: (entry: Entry) => Promise<unknown>;
  closedModal: () => void;
}

/** Asks for all that a store has of a type. */
export function AccessoriesModal({ title, entry, data, choices, onEnter, onSave, closedModal }: Props) {
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();
  const savedAt = useRef(0);
  const save = () =>
    run(async () => {
      // The second of two quick taps would find the next form, and call it empty.
      if (Date.now() - savedAt.current < doubleTap) return;
      Keyboard.dismiss();
      if (!(await runChecks(entryChecks, entry, { showPlace }))) return;
      await onSave(entry);
      savedAt.current = Date.now();
    });
  useBackButton(() => {
    closedModal();
    return true;
  });
  return (
    <Page>
      <HeaderCustom
        title={title}
        iconLeft="times"
        leftFunc={closedModal}
        iconRight="save"
        rightFunc={() => void save()}
        busy={busy}
      />
      <FaultPlace value={fault}>
        <FormScroll contentContainerStyle={styles.fields}>
          <Questions questions={questionsOf(entry, data, choices)} isOpen={!busy} onChange={onEnter} />
        </FormScroll>
      </FaultPlace>
    </Page>
  );
}

const styles = StyleSheet.create({ fields: { padding: space.l } });
