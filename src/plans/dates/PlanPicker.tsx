import { useState } from 'react';
import { ModalItem } from '@/components/choice/ModalItem';
import { finder } from '@/core/format/text';
import {
  chooseLeave,
  chooseReason,
  clearLeave,
  clearReason,
  type DatePlan,
  leaveOf,
  type Option,
  reasonOf,
  reasonsToChoose,
} from './datePlan';
import type { Kind } from './kinds';

/** What the user picks: a leave ("SHIFT") or a reason ("NOTE"). */
export type Picking = 'SHIFT' | 'NOTE';

interface Props {
  plan: DatePlan;
  kind: Kind;
  picking: Picking | undefined;
  setPicking: (picking: Picking | undefined) => void;
  change: (make: (plan: DatePlan) => DatePlan) => void;
}

/** Asks for a leave and then for its reason, or for a reason alone. */
export function PlanPicker({ plan, kind, picking, setPicking, change }: Props) {
  const [search, setSearch] = useState('');
  const isLeave = picking === 'SHIFT';
  const found = finder(search);
  const chosen = isLeave ? leaveOf(plan) : reasonOf(plan);
  const options = isLeave ? plan.leaves : reasonsToChoose(plan);

  const go = (next?: Picking) => {
    setSearch('');
    setPicking(next);
  };
  const choose = (option: Option) => {
    change((known) => (isLeave ? chooseLeave(known, option) : chooseReason(known, option, kind)));
    go(isLeave ? 'NOTE' : undefined);
  };
  const clear = () => {
    change(isLeave ? clearLeave : clearReason);
    go();
  };
  return (
    <ModalItem
      dataModal={{
        visible: !!picking,
        titleModal: isLeave ? kind.leaveTitle : kind.reasonTitle,
        dataSelect: options
          .filter(({ id, name, group }) => found(name, id, group))
          .map((option) => ({ ...option, isSelect: option === chosen ? 1 : 0 })),
      }}
      actionSearch={setSearch}
      actionChooseItem={choose}
      actionClearItem={clear}
      actionCloseModal={() => go()}
    />
  );
}
