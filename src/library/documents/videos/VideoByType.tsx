import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { Card } from '@/components/view/Card';
import { Page } from '@/components/view/Page';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { DocumentItem } from '@/storage/library/documents';
import { font, radius, space } from '@/Themes/tokens';
import { openVideo } from './openVideo';
import { VideoPicture } from './VideoPicture';
import { found, newestFirst } from './videos';

interface Params {
  _filter?: DocumentItem[];
  title?: string | null;
}

/** All videos of a section. */
export function VideoByType({ navigation, route: { params } }: ScreenProps<Params>) {
  const { greylight } = useColors();
  const [search, setSearch] = useState('');
  const videos = listIn<DocumentItem>(params._filter) ?? [];
  const shown = found(newestFirst(videos), search);
  const last = videos.length - 1;
  return (
    <Page>
      <HeaderCustom title={params.title} leftFunc={navigation.goBack} />
      <SearchField placeholder="Tìm kiếm..." value={search} onChange={setSearch} />
      <GroupedList
        rows={shown}
        search={search}
        renderRow={(video, index) => (
          <VideoRow
            video={video}
            title={phrase`${index}. ${video.DocumentName} ${last}`}
            onPress={() => openVideo(navigation, video)}
          />
        )}
        footer={
          shown.length > 5 ? <AppText style={[styles.end, { color: greylight }]}>Bạn đã xem hết</AppText> : undefined
        }
      />
    </Page>
  );
}

interface RowProps {
  video: DocumentItem;
  title: string;
  onPress: () => void;
}

function VideoRow({ video, title, onPress }: RowProps) {
  const { greylight } = useColors();
  return (
    <Card onPress={onPress} style={styles.row}>
      <View style={styles.picture}>
        <VideoPicture video={video} />
      </View>
      <View style={styles.texts}>
        <AppText numberOfLines={3} style={styles.title}>
          {title}
        </AppText>
        <AppText numberOfLines={2} style={styles.small}>
          {video.Description}
        </AppText>
        <AppText
          style={[styles.small, styles.posted, { color: greylight }]}
        >{phrase`Đã đăng ${video.Updated}`}</AppText>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.m, marginHorizontal: space.l, marginTop: space.m, padding: space.s },
  picture: { width: '33%', minHeight: 110, borderRadius: radius.s, overflow: 'hidden' },
  texts: { flex: 1, gap: space.xs },
  title: { fontWeight: '700' },
  small: { fontSize: font.small },
  posted: { marginTop: 'auto', fontStyle: 'italic', textAlign: 'right' },
  end: { padding: space.l, textAlign: 'center' },
});
