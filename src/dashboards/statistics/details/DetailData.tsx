import { useState } from 'react';
import { GroupedList } from '@/components/list/GroupedList';
import { Tabs } from '@/components/tabs/Tabs';
import { EmptyState } from '@/components/view/EmptyState';
import { listIn } from '@/core/format/read';
import type { DashboardItem } from '@/storage/dashboard/DashboardAPI';
import { ImageDashboard } from './ImageDashboard';
import type { DetailKind } from './kinds';
import { groupDashboardPhotos, photosIn } from './photoGroups';

interface Props<Line> {
  info: DashboardItem;
  kind: DetailKind<Line>;
}

/** The details behind the figures of a statistic. */
export function DetailData<Line extends object>({ info, kind: { lines, photos, tabs } }: Props<Line>) {
  const [index, setIndex] = useState(0);
  const rows = (lines && listIn<Line>(info.detailData)) ?? [];
  const pictures = photos ? photosIn(info.dataPhoto) : [];
  const list = lines && (
    <GroupedList rows={sorted(rows, lines.sortedBy)} levels={lines.levels} renderRow={lines.renderRow} />
  );
  if (!tabs) return list;

  const shown = [
    { key: 'lines', title: tabs[0], has: rows.length > 0 },
    { key: 'photos', title: tabs[1], has: pictures.length > 0 },
  ].filter(({ has }) => has);
  if (!shown.length) return <EmptyState text="Không có dữ liệu" />;
  return (
    <Tabs
      tabs={shown}
      index={index}
      onIndex={setIndex}
      renderPage={({ key }) =>
        key === 'lines'
          ? list
          : photos && (
              <ImageDashboard
                groups={groupDashboardPhotos(pictures, photos.by, photos.title)}
                photos={pictures}
                isNoted={photos.isNoted}
              />
            )
      }
    />
  );
}

const sorted = <Line,>(rows: Line[], field: keyof Line | undefined) =>
  field ? rows.toSorted((one, other) => Number(one[field]) - Number(other[field])) : rows;
