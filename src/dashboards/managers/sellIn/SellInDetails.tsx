import { PeriodBody } from '@/components/period/PeriodBody';
import { searched } from '@/core/format/text';
import { SearchLine } from '../../parts/SearchLine';
import { GroupItemView } from '../../parts/tree/GroupItemView';
import type { DetailGroup } from '../../parts/tree/rows';
import { useSearch } from '../useSearch';

interface Props {
  /** From `usePeriodData`. */
  of: { data?: DetailGroup[]; isLoading: boolean; reload: () => unknown };
  /** Shown when the server has no sales. */
  empty: string;
}

/** The sell-in as a tree of groups, with a search. */
export function SellInDetails({ of, empty }: Props) {
  const search = useSearch(of.data);
  return (
    <>
      <SearchLine placeholder="Tìm kiếm" value={search.text} onChange={search.onChange} />
      <PeriodBody of={of} busyText="Đang cập nhật dữ liệu">
        {(groups) => (
          <GroupItemView
            // After a new search, the tree starts at its top again, without the groups that the user has opened.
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
