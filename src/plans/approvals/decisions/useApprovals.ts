import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { type Place, runChecks } from '@/core/checks/checks';
import { useLeaving } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { alertError, alertNotify } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { told } from '@/core/request/told';
import { useBusy } from '@/core/view/useBusy';
import { usePeriodData } from '@/core/view/usePeriodData';
import { checksOf } from './checks';
import { renewed } from './renewed';
import { type Request, type Requests, requestsIn } from './rows';
import type { Way } from './ways';

/** One employee's requests, else those of a day, else all. */
interface Filter {
  /** "YYYY-MM-DD" */
  day?: string;
  employeeName?: string;
}

const noRows: Request[] = [];
const isChanged = (row: Request) => !!row.isChanged;

/** What waits for the manager's decision, with the decisions and notes that are not sent yet. */
export function useApprovals(way: Way, navigation: Navigation) {
  const isKnown = (year: number) => !!list.now()?.years.includes(year);
  const load = async (): Promise<Requests> => {
    const { rows, ...found } = requestsIn(await way.load(isKnown));
    return { ...found, rows: rows.map((row) => ({ ...row, mayBeDecided: way.isDecided(row) })) };
  };
  const list = usePeriodData<undefined, Requests>({
    load,
    initialPeriod: undefined,
    onError: ToastError,
    hasEntries: ({ rows }) => rows.some(isChanged),
  });
  const all = list.data?.rows ?? noRows;
  const changed = all.filter(isChanged);
  useLeaving({ navigation, hasEntries: changed.length > 0 });

  const [{ day, employeeName }, setFilter] = useState<Filter>({});
  const shown = all.filter((row) =>
    employeeName ? row.employeeName === employeeName : !day || String(row.auditDate) === day.replaceAll('-', ''),
  );

  const changeRow = (index: number, values: Partial<Request>) =>
    list.change((known) => ({
      ...known,
      rows: known.rows.map((row) => (row.place === index ? { ...row, ...values } : row)),
    }));

  const [fault, lead] = useFault();
  const showPlace = (at: Place) => {
    setFilter({});
    changeRow((at.row as Request).place, { expandShops: 1 });
    lead(at);
  };

  const [busy, run] = useBusy();
  const send = () =>
    run(async () => {
      Keyboard.dismiss();
      // After the new load, the fault's index would be that of another request.
      fault?.end();
      // Show everything that will be sent, also decisions for other days and employees.
      if (changed.some((row) => !shown.includes(row))) setFilter({});
      if (!(await runChecks(checksOf(way), { shown, changed }, { showPlace }))) return;
      const { isAccepted, isLost, text } = await way.send(changed.filter(way.isDecided));
      if (isAccepted) {
        alertNotify(text);
        setFilter({});
      } else {
        alertError(text);
        // Some of the decisions may have arrived all the same.
        if (!isLost) return;
      }
      list.change(({ rows, ...known }) => ({
        ...known,
        rows: rows.map((row) =>
          way.isDecided(row) ? { ...row, isChanged: !isAccepted && row.isChanged, mayBeDecided: true } : row,
        ),
      }));
      const fresh = await load().catch(told);
      if (fresh) list.change((known) => renewed(known, fresh));
    });
  return {
    /** For `PeriodBody`. */
    list,
    shown,
    fault,
    busy,
    /** Undefined while the requests of one employee are shown, because the day does not matter then. */
    day: employeeName ? undefined : day,
    employeeName,
    isFiltered: !!(employeeName || day),
    showAll: () => setFilter({}),
    showDay: (next: string) => setFilter({ day: next }),
    showEmployee: (name: string) => setFilter({ day, employeeName: name }),
    enter: (index: number, values: Partial<Request>) => changeRow(index, { ...values, isChanged: true }),
    changeRow,
    send,
  };
}
