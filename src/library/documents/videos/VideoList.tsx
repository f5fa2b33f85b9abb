import { useState } from 'react';
import { StatusBar } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { told } from '@/core/request/told';
import { useLoaded } from '@/core/view/useLoaded';
import { type DocumentItem, GetDocument } from '@/storage/library/documents';
import { openVideo } from './openVideo';
import { askLook, type Look } from './ToolSheet';
import { VideoSection } from './VideoSection';
import { sectionsOf } from './videos';
import { withViews } from './views';

interface Params {
  /** "DOCUMENT": the videos are those of a group. */
  formType?: string;
  documentData?: DocumentItem[];
}

/** The training videos by topic or by day. */
export function VideoList({ navigation, route: { params } }: ScreenProps<Params | undefined>) {
  const { data, isLoading, hasFailed, reload } = useLoaded(() =>
    withViews(async () => (params?.formType === 'DOCUMENT' ? (params.documentData ?? []) : GetDocument('VIDEO'))).catch(
      told,
    ),
  );
  const [look, setLook] = useState<Look>({ isWide: false, key: 'GroupName' });
  const [search, setSearch] = useState('');
  const videos = data ?? [];
  return (
    <Page>
      <StatusBar hidden />
      <HeaderCustom
        title="Video của bạn"
        leftFunc={navigation.goBack}
        iconRight="ellipsis-v"
        rightFunc={() => askLook(look, setLook)}
      />
      <SearchField placeholder="Tìm kiếm video" value={search} onChange={setSearch} />
      <GroupedList
        rows={sectionsOf(videos, look.key, search)}
        search={search}
        renderRow={(section) => (
          <VideoSection
            {...section}
            isWide={look.isWide}
            onOpen={(video) => openVideo(navigation, video)}
            onMore={() => navigation.navigate('videobytype', { _filter: section.videos, title: section.title })}
          />
        )}
        extraData={look}
        empty=""
        refreshing={isLoading}
        refreshTitle="Đang cập nhật..."
        onRefresh={reload}
        footer={
          isLoading || videos.length ? undefined : (
            <NoRows text="Chưa có video" icon="video" isKnown={!hasFailed} onRetry={reload} />
          )
        }
      />
    </Page>
  );
}
