import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom, type HeaderProps } from '@/components/header/HeaderCustom';
import { Button } from '@/components/view/Button';
import { Page } from '@/components/view/Page';
import { useWayBack } from '@/core/navigation/leaving';
import { space } from '@/Themes/tokens';
import type { RecordForm } from './useRecordForm';

interface Props {
  form: Pick<RecordForm<object>, 'save' | 'leave' | 'busy' | 'fault'>;
  title: string | null | undefined;
  /** Overrides props of the header, such as the icon of its back button. */
  header?: HeaderProps;
  /** Puts the save button below the fields instead of into the header. */
  savesBelow?: boolean;
  /** The fields. */
  children: ReactNode;
}

/** The form of a record, shown instead of the list. */
export function RecordPage({ form, title, header, savesBelow, children }: Props) {
  const { fault, busy } = form;
  const save = () => void form.save();
  const leave = () => void form.leave();
  useWayBack(true, leave);
  const saving = !savesBelow && { iconRight: 'save', rightFunc: save, busy };
  return (
    <Page>
      <HeaderCustom title={title} leftFunc={leave} {...saving} {...header} />
      <FaultPlace value={fault}>
        <FormScroll contentContainerStyle={styles.fields}>{children}</FormScroll>
      </FaultPlace>
      {savesBelow && <Button title="Lưu" icon="save" busy={busy} onPress={save} style={styles.save} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  fields: { gap: space.l, padding: space.l, paddingBottom: space.xxl },
  save: { marginHorizontal: space.l, marginVertical: space.s },
});
