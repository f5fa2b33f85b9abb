import { useState } from 'react';
import { usePeriodData } from '@/core/view/usePeriodData';

type Plan<Period, Data> = Parameters<typeof usePeriodData<Period, Data>>[0];

/** The data of a period that change with what is sent: once something has gone, nothing older is shown any more. */
export function useRenewed<Period, Data>(plan: Plan<Period, Data>) {
  const list = usePeriodData(plan);
  const [old, setOld] = useState<{ data: Data | undefined; period: Period }>();
  const isOld = !!old && !list.isLoading && list.data === old.data;
  return {
    ...list,
    ...(isOld && {
      data: undefined,
      period: old.period,
      reload: () => list.show(old.period),
      choose: (ask: Parameters<typeof list.choose>[0]) => list.choose((_, onPick) => ask(old.period, onPick)),
    }),
    /** Loads what has become of it. Until that has come, there is nothing. */
    renew(period: Period) {
      setOld({ data: list.now(), period });
      return list.show(period);
    },
  };
}
