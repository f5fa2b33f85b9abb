import { StyleSheet } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace } from '@/components/form/fault';
import { SwitchRow } from '@/components/form/SwitchRow';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { shownNumber, typedNumber } from '@/components/number/rules';
import { Page } from '@/components/view/Page';
import { groupedBy } from '@/core/format/lists';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { ChoiceBox } from '@/inputs/ChoiceBox';
import { ChoiceInput } from '@/inputs/ChoiceInput';
import { QuestionInput } from '@/inputs/QuestionInput';
import type { Question } from '@/inputs/question';
import { getMasterlist } from '@/storage/queries/masterLists';
import type { OnlineSellOutRow } from '@/storage/sellOut/SelloutAPI';
import { font, space } from '@/Themes/tokens';
import type { ChecklistRow } from './checklist';
import { type Entry, remembered } from './entry';
import { loadProducts } from './selection';
import { levels, type SaleData, useOnlineSale } from './useOnlineSale';

interface Params {
  /** The sale that is corrected. */
  ItemSaved?: Partial<OnlineSellOutRow>;
  /** Called after a send that was accepted or got no answer. */
  onLoad: () => unknown;
}

/** The form for a sale of the own brand, which is sent at once. */
export function OnlineSaleEntry({ navigation, route: { params } }: ScreenProps<Params>) {
  const shopId = useAppState((state) => state.workinfo.shopId);
  const { data } = useLoaded(async (): Promise<SaleData> => {
    const corrected = Object.keys(params.ItemSaved ?? {}).length ? params.ItemSaved : undefined;
    const last = corrected ? undefined : await remembered(shopId);
    const [products, questions] = await Promise.all([loadProducts(), getMasterlist('CUST_CHECKLIST')]);
    return { products, questions, base: corrected ?? last, isRemembered: !!last };
  });
  if (data) return <SaleEntry data={data} onLoad={params.onLoad} onBack={navigation.goBack} />;
  return (
    <Page>
      <HeaderCustom title="Nhập số bán" leftFunc={navigation.goBack} />
      <LoadingView isLoading title="Đang tải dữ liệu..." />
    </Page>
  );
}

const texts: [name: keyof Entry, label: string, more?: object][] = [
  ['contactName', 'Tên khách hàng'],
  ['phone', 'Số điện thoại', { keyboard: 'phone-pad' }],
  ['address', 'Địa chỉ'],
  ['imeI1', 'Số IMEI'],
  ['price', 'Giá bán', { kind: 'number' }],
  ['quantity', 'Số lượng', { kind: 'number' }],
  ['note', 'Ghi chú'],
];

const questions = (entry: Entry): Question<Partial<Entry>>[] =>
  texts.map(([key, label, more]) => {
    const isNumber = key === 'price' || key === 'quantity';
    return {
      kind: 'text',
      key,
      label,
      placeholder: `Nhập ${label.toLowerCase()}`,
      value: isNumber ? shownNumber(entry[key]) : entry[key],
      write: (text) => ({ [key]: isNumber ? typedNumber(text) : text }),
      ...more,
    };
  });

interface EntryProps extends Pick<Params, 'onLoad'> {
  data: SaleData;
  onBack: () => void;
}

function SaleEntry({ data, onLoad, onBack }: EntryProps) {
  const shopId = useAppState((state) => state.workinfo.shopId);
  const sale = useOnlineSale(data, shopId, onLoad);
  const { entry, selection, checklist, busy } = sale;
  return (
    <Page>
      <HeaderCustom
        title="Nhập số bán"
        leftFunc={onBack}
        iconRight="cloud-upload-alt"
        rightFunc={sale.send}
        busy={busy}
      />
      <FaultPlace value={sale.fault}>
        <FormScroll contentContainerStyle={styles.form}>
          {levels.map(([level, title]) => (
            <ChoiceBox
              key={level}
              label={title}
              value={selection[level]?.name}
              isOpen={!busy}
              onPress={() => sale.choose(level)}
            />
          ))}
          <Checklist rows={checklist} isOpen={!busy} onAnswer={sale.answer} />
          {questions(entry).map((question) => (
            <QuestionInput key={question.key} question={question} isOpen={!busy} onChange={sale.edit} />
          ))}
          <SwitchRow icon="user-check" title="Giữ thông tin khách hàng" on={sale.keeps} onTurn={sale.setKeeps} />
        </FormScroll>
      </FaultPlace>
    </Page>
  );
}

interface ChecklistProps {
  rows: readonly ChecklistRow[];
  isOpen: boolean;
  onAnswer: (row: ChecklistRow) => void;
}

function Checklist({ rows, isOpen, onAnswer }: ChecklistProps) {
  if (!rows.length) return null;
  return (
    <>
      <AppText role="heading" style={styles.title}>
        Thông tin mua hàng
      </AppText>
      {[...groupedBy(rows, 'groupId')].map(([groupId, group]) => {
        const choices = group.map((row) => ({ code: row.id, itemName: row.name ?? '', row }));
        return (
          <ChoiceInput
            key={groupId}
            question={{
              kind: 'choice',
              key: groupId ?? 0,
              label: group[0]?.groupName || 'no name',
              choices,
              value: choices.filter(({ row }) => row.selectValue),
              write: () => undefined,
            }}
            isOpen={isOpen}
            onAnswer={(choice) => onAnswer((choice as (typeof choices)[number]).row)}
          />
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.l, padding: space.l, paddingBottom: space.xxl },
  title: { fontSize: font.title, fontWeight: '700' },
});
