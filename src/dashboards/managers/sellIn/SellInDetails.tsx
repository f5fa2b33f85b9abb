import { PeriodBody } from '@/components/period/PeriodBody';
import { searched } from '@/core/format/text';
import { SearchLine } from '../../parts/SearchLine';
import { GroupItemView } from '../../parts/tree/GroupItemView';
import type { DetailGroup } from '../../parts/tree/rows';
import { useSearch } from '../useSearch';

interface Props {
  /** From `usePeriodData`. */
  of: { data?: DetailGroup[]; isLoading: boolean; reload: () => unknown };
  /** What it says when the server has nothing. */
  empty: string;
}

/** The sales into the stores, of which the user opens one group after another. */
export function SellInDetails({ of, empty }: Props) {
  const search = useSearch(of.data);
  return (
    <>
      <SearchLine placeholder="Tìm kiếm" value={search.text} onChange={search.onChange} />
      <PeriodBody of={of} busyText="Đang cập nhật dữ liệu">
        {(groups) => (
          <GroupItemView
            // What was open among other groups is closed, and the first one in view.
            key={search.wanted}
            dataMain={searched(groups, search.wanted, ['n1'])}
            reload={of.reload}
            empty={groups.length ? undefined : empty}
          />
        )}
      </PeriodBody>
    </>
  );
}
