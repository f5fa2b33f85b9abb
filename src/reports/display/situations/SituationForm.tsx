import { StyleSheet } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace, useFault } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import { type Checks, runChecks } from '@/core/checks/checks';
import { useBusy } from '@/core/view/useBusy';
import { Questions } from '@/inputs/Questions';
import { space } from '@/Themes/tokens';
import { SituationPhotos } from './SituationPhotos';
import type { Entry, Situations } from './useSituations';

const fields = [
  {
    name: 'issueDisplay',
    label: 'Thông tin / Vấn đề trưng bày',
    placeholder: 'Nhập thông tin',
    missing: 'Bạn chưa nhập thông tin / vấn đề trưng bày',
  },
  {
    name: 'displayItemName',
    label: 'Tên chương trình',
    placeholder: 'Nhập tên chương trình',
    missing: 'Bạn chưa nhập tên chương trình',
  },
  { name: 'note', label: 'Tình trạng', placeholder: 'Nhập tình trạng', missing: 'Bạn chưa nhập tình trạng' },
] as const;

const isComplete: Checks<Entry> = fields.map(
  ({ name, missing }) =>
    (entry) =>
      !entry[name] && { text: missing, at: { field: name } },
);

interface Props {
  title: string | null | undefined;
  entry: Entry;
  situations: Situations;
}

/** What is wrong with a display, in three texts and two photos. */
export function SituationForm({ title, entry, situations }: Props) {
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();
  const save = () =>
    run(async () => {
      if (await runChecks(isComplete, entry, { showPlace })) await situations.save(entry);
    });
  const questions = fields.map(({ name, label, placeholder }) => ({
    kind: 'text' as const,
    key: name,
    label,
    isRequired: true,
    placeholder,
    value: entry[name],
    isLong: true,
    write: (text: string) => ({ [name]: text }),
  }));
  return (
    <Page>
      <HeaderCustom
        title={title}
        iconLeft="times"
        leftFunc={() => void run(() => situations.cancel(entry))}
        iconRight="save"
        rightFunc={() => void save()}
        busy={busy}
      />
      <FaultPlace value={fault}>
        <FormScroll contentContainerStyle={styles.fields}>
          <Questions
            questions={questions}
            isOpen={!busy}
            onChange={(change) => situations.write({ ...entry, ...change })}
          />
          <SituationPhotos guiId={entry.guiId} isOpen={!busy} {...situations} />
        </FormScroll>
      </FaultPlace>
    </Page>
  );
}

const styles = StyleSheet.create({ fields: { gap: space.l, padding: space.l } });
