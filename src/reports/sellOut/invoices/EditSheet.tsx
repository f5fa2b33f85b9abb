import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ChoiceItem } from '@/components/choice/chosen';
import { ButtonAction } from '@/components/form/ButtonAction';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace, useFault } from '@/components/form/fault';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { runChecks } from '@/core/checks/checks';
import { isOn, listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { formatPhone } from '@/core/format/validation';
import { useColors } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { QuestionInput } from '@/inputs/QuestionInput';
import type { Question } from '@/inputs/question';
import type { PhotoSource } from '@/photos/ownPhotos';
import { space } from '@/Themes/tokens';
import { submitChecks } from './checks';
import { InvoicePhotos } from './InvoicePhotos';
import { changed, fieldsOf, type Invoice, type InvoiceField, mayChangePhotos, showsDigits } from './invoice';
import { sendInvoice } from './sending';
import { useInvoicePhotos } from './useInvoicePhotos';

interface Payload {
  invoice: Invoice;
  /** Called with the invoice after every change and after an accepted send. */
  put: (invoice: Invoice) => void;
}

/** Corrects an invoice, adds its photos, and sends it. */
function EditSheet({ payload, close }: SheetProps<Payload>) {
  const { height } = useWindowDimensions();
  const { accent } = useColors();
  const [invoice, setInvoice] = useState(payload.invoice);
  const { photosOf, add, remove } = useInvoicePhotos();
  const photos = photosOf(invoice);
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();
  const [isAdding, runAdding] = useBusy();
  const take = (source: PhotoSource) => void runAdding(() => add(invoice, source));
  const put = (next: Invoice) => {
    setInvoice(next);
    payload.put(next);
  };
  const edit = (change: Partial<Invoice>) =>
    // If a field can't be changed, the change is empty.
    put({ ...invoice, ...change, isChanged: Object.keys(change).length ? 1 : invoice.isChanged });
  const send = () =>
    run(async () => {
      if (!Number(invoice.isEditInfo)) return;
      if (!(await runChecks(submitChecks, { invoice, photos }, { showPlace }))) return;
      const sent = await sendInvoice(invoice, photos, 'submit');
      if (!sent) return;
      put(sent);
      close();
    });
  const mayAdd = mayChangePhotos(invoice) && !busy;
  return (
    <View style={{ flexShrink: 1, height: height * 0.75 }}>
      <View style={styles.top}>
        <Button kind="plain" title="Đóng" disabled={busy} onPress={() => close()} />
        <View style={styles.add}>
          {mayAdd && (
            <>
              <ButtonAction iconName="camera" iconColor={accent} onPress={() => take('camera')} />
              <ButtonAction iconName="attach" iconColor={accent} onPress={() => take('library')} />
            </>
          )}
        </View>
      </View>
      <View style={styles.photos}>
        <InvoicePhotos photos={photos} onDelete={mayAdd ? remove : undefined} />
      </View>
      <FaultPlace value={fault}>
        <FormScroll contentContainerStyle={styles.fields}>
          {fieldsOf(invoice).map((field) => {
            const question = questionOf(invoice, field);
            const isOpen = !busy && (question?.kind === 'choice' || !isOn(field.ref_Id));
            return question && <QuestionInput key={question.key} question={question} isOpen={isOpen} onChange={edit} />;
          })}
        </FormScroll>
      </FaultPlace>
      {isOn(invoice.isShowSend) && (
        <Button
          icon="cloud-upload-alt"
          title={busy ? 'Đang gửi ...' : 'Gửi'}
          busy={busy || isAdding}
          onPress={send}
          style={styles.send}
        />
      )}
    </View>
  );
}

export const editInvoice = registerSheet('editInvoice', EditSheet, { locked: true });

/** The question for a field of the server's template; undefined for an unknown kind of field. */
function questionOf(invoice: Invoice, field: InvoiceField): Question<Partial<Invoice>> | undefined {
  const { ref_Code, ref_Name, nameVN, textValue, numberValue } = field;
  const value = String(invoice[ref_Name as keyof Invoice] ?? '');
  const typed = {
    kind: 'text' as const,
    key: ref_Name,
    label: nameVN,
    value,
    placeholder: textValue ?? undefined,
    maxLength: Number(numberValue) || undefined,
    write: (text: string) => changed(invoice, field, text),
  };
  if (ref_Code === 'text') return { ...typed, placeholder: phrase`Nhập ${nameVN} ở đây`, maxLength: undefined };
  if (ref_Code === 'phone') {
    const maxLength = typed.maxLength && formatPhone('0'.repeat(typed.maxLength)).length;
    return { ...typed, value: formatPhone(value), keyboard: 'phone-pad', maxLength };
  }
  if (ref_Code === 'template') {
    return showsDigits(invoice, ref_Code) ? { ...typed, value: value.replace(/\D/g, ''), keyboard: 'numeric' } : typed;
  }
  if (ref_Code !== 'itemSelected') return;
  const choices = listIn<ChoiceItem>(field.filterList) ?? [];
  return {
    kind: 'choice',
    key: ref_Name,
    label: field.name,
    isRequired: isOn(field.isRequired),
    choices,
    value: choices.filter(({ itemName }) => itemName === value),
    isLine: true,
    isLongList: choices.length > 5,
    write: ({ itemName }) => ({ [ref_Name]: itemName }),
  };
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: space.l },
  add: { flexDirection: 'row', gap: space.m },
  photos: { paddingHorizontal: space.l, paddingVertical: space.s },
  fields: { gap: space.m, padding: space.l },
  send: { marginHorizontal: space.l, marginVertical: space.s },
});
