import { useState } from 'react';
import { usePeriodData } from '@/core/view/usePeriodData';

type Plan<Period, Data> = Parameters<typeof usePeriodData<Period, Data>>[0];

/** Like `usePeriodData`, but if the load after a send fails, the data from before is not shown any more. */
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
    /** Loads the data again after something was sent. */
    renew(period: Period) {
      setOld({ data: list.now(), period });
      return list.show(period);
    },
  };
}
