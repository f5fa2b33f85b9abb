import { useState } from 'react';
import { useFault } from '@/components/form/fault';
import { typedNumber } from '@/components/number/rules';
import { mayDrop } from '@/core/navigation/leaving';
import { alertWarning } from '@/core/overlay/dialogs';
import { useEdits } from '@/core/view/useEdits';
import { getBusinesDataSupport } from '../model/allowances';
import type { StepProps } from '../model/context';
import { useTripKind } from '../model/kinds';
import { useTrip } from '../model/trip';
import type { Column, CostEdition, Costs, Place, Refusal } from './edition';
import { openingCosts } from './opening';
import { count, termsOf } from './terms';

export type CostForm = ReturnType<typeof useCosts>;

/** The state of the cost step. The costs are stored in the trip's record when the user goes on. */
export function useCosts(edition: CostEdition, { context, onNext, onBack }: StepProps) {
  const kind = useTripKind();
  const { trip, mergeTrip } = useTrip();
  const [fault, showFault] = useFault();
  /** The last entry, if it was refused because it was above its cap. */
  const [refused, setRefused] = useState<{ column: Column; cap: number }>();
  const { entry, priced } = context;
  const terms = termsOf(trip, context);
  const known = openingCosts(edition, terms, priced && termsOf(priced.trip, { entry, head: priced.head }));
  const { row: costs, edit } = useEdits<Costs>(known);
  const totals = getBusinesDataSupport(costs, kind);
  const rows = edition.rows(terms, costs);
  const caps = edition.caps?.(terms, costs) ?? {};
  /** The money that the employee has left after this trip. */
  const left = edition.isLimited ? count(trip.moneyLimit) - count(totals.totalSupport) : undefined;

  const check = (): Refusal | undefined => {
    const ofEdition = edition.check(terms, costs);
    if (ofEdition) return ofEdition;
    if (!edition.mayBeFree && !count(totals.totalSupport)) return { text: 'Chi phí công tác phải lớn hơn 0' };
    if (Number(left) < 0) return { text: 'Quá hạn mức vui lòng cân đối lại chi phí' };
  };
  const choose = (entered: Costs) => {
    fault?.end();
    setRefused(undefined);
    edit(entered);
  };

  return {
    rows,
    costs,
    left,
    fault,
    refused,
    /** Greater amounts are lowered to these caps while the user types. */
    bounds: edition.aboveCap === 'lowered' ? caps : {},
    choose,
    enter(column: Column | 'costNote', text: string) {
      if (column === 'costNote') return choose({ costNote: text });
      const amount = typedNumber(text);
      const cap = caps[column];
      if (edition.aboveCap === 'refused' && cap && Number(amount) > cap) return setRefused({ column, cap });
      choose({ ...edition.besides?.(terms, column), [column]: amount });
      if (edition.keepsOther && column === 'vehicalOtherValue') mergeTrip({ supportVehicalOther: amount });
    },
    async leave() {
      const isTyped = (Object.keys(costs) as Place[]).some((name) => !Object.is(costs[name], known[name]));
      if (!isTyped || (await mayDrop())) onBack();
    },
    goOn() {
      const refusal = check();
      if (!refusal) {
        mergeTrip({ ...totals, ...edition.adds?.(terms) });
        return onNext();
      }
      alertWarning(refusal.text);
      const row = rows.find(({ column }) => column && column === refusal.at);
      showFault({ field: row?.type ?? refusal.at });
    },
  };
}
