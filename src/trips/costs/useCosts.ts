import { useFault } from '@/components/form/fault';
import { mayDrop } from '@/core/navigation/leaving';
import { alertWarning } from '@/core/overlay/dialogs';
import { useEdits } from '@/core/view/useEdits';
import { getBusinesDataSupport } from '../model/allowances';
import type { StepProps } from '../model/context';
import { useTripKind } from '../model/kinds';
import { useTrip } from '../model/trip';
import type { Column, CostEdition, Costs, Refusal } from './edition';
import { openingCosts } from './opening';
import { count, termsOf } from './terms';

/** The costs of a trip as they are typed. Its record takes them over when the step goes on. */
export function useCosts(edition: CostEdition, props: StepProps) {
  const { context, onNext, onBack } = props;
  const kind = useTripKind();
  const { trip, mergeTrip } = useTrip();
  const [fault, showFault] = useFault();
  const terms = termsOf(trip, props);
  const known = openingCosts(edition, terms, context.priced && termsOf(context.priced, props));
  const { row: costs, edit } = useEdits<Costs>(known);
  const totals = getBusinesDataSupport(costs, kind);
  const rows = edition.rows(terms, costs);
  /** What the trip leaves of the money that the employee has. */
  const left = edition.isLimited ? count(trip.moneyLimit) - count(totals.totalSupport) : undefined;

  const check = (): Refusal | undefined => {
    const refusal = edition.check(terms, costs);
    if (refusal) return refusal;
    if (!edition.mayBeFree && !count(totals.totalSupport)) return { text: 'Chi phí công tác phải lớn hơn 0' };
    if (Number(left) < 0) return { text: 'Quá hạn mức vui lòng cân đối lại chi phí' };
  };

  return {
    rows,
    costs,
    caps: edition.aboveCap ? edition.caps?.(terms, costs) : undefined,
    left,
    fault,
    change(entered: Costs) {
      fault?.end();
      edit(entered);
    },
    enter(column: Column, amount: number | null) {
      fault?.end();
      edit({ ...edition.besides?.(terms, column), [column]: amount });
      if (edition.keepsOther && column === 'vehicalOtherValue') mergeTrip({ supportVehicalOther: amount });
    },
    async leave() {
      const isTyped = (Object.keys(costs) as (keyof Costs)[]).some((name) => !Object.is(costs[name], known[name]));
      if (!isTyped || (await mayDrop())) onBack();
    },
    goOn() {
      const refusal = check();
      if (refusal) {
        alertWarning(refusal.text);
        const row = rows.find(({ column }) => column && column === refusal.at);
        return showFault({ field: row?.type ?? refusal.at });
      }
      mergeTrip({ ...totals, ...edition.adds?.(terms) });
      return onNext();
    },
  };
}
