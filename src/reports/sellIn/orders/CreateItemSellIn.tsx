import { FormGroup } from '@/components/form/FormGroup';
import { pickOnwards } from '@/components/pick/PickSheet';
import { RecordPage } from '@/components/record/RecordPage';
import type { RecordForm } from '@/components/record/useRecordForm';
import { useLoaded } from '@/core/view/useLoaded';
import { ChoiceBox } from '@/inputs/ChoiceBox';
import { Questions } from '@/inputs/Questions';
import { choiceOf, chosen, type Level, levelAfter, levels, loadLists } from './cascade';
import { type Entry, hasProduct } from './entry';
import { questionsOf } from './questions';

/** The form for a line of an order that a store gives its distributor. */
export function CreateItemSellIn({ form }: { form: RecordForm<Entry> }) {
  const { entry, now, edit, busy } = form;
  const { data: lists } = useLoaded(loadLists);
  const isOpen = !!lists && !busy;
  const chooseFrom = (level: Level) =>
    lists &&
    pickOnwards<Level, { id: number | null; name: string | null }>(level, {
      choiceOf: (level) => choiceOf(lists, level, now()),
      take: (level, item) => edit(chosen(lists, level, item, now())),
      after: (level) => levelAfter(level, now()),
    });
  return (
    <RecordPage form={form} title="Khai báo số bán">
      <FormGroup title="Số hóa đơn" value={entry.orderNo} />
      {levels.map(
        ([level, label]) =>
          (level !== 'product' || hasProduct(entry)) && (
            <ChoiceBox
              key={level}
              name={`${level}Id`}
              label={label}
              value={entry[`${level}Name`]}
              isOpen={isOpen}
              onPress={() => chooseFrom(level)}
            />
          ),
      )}
      <Questions questions={questionsOf(entry)} isOpen={isOpen} onChange={edit} />
    </RecordPage>
  );
}
