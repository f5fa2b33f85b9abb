import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import type { DocumentItem } from '@/storage/library/documents';
import { font, radius, space, touch } from '@/Themes/tokens';
import { VideoPicture } from './VideoPicture';

interface Props {
  title: string | null | undefined;
  videos: DocumentItem[];
  /** The videos stand side by side. */
  isWide: boolean;
  onOpen: (video: DocumentItem) => void;
  /** Shows all videos of the section. */
  onMore: () => void;
}

const most = 4;
const more = 'Xem thêm';

export function VideoSection({ title, videos, isWide, onOpen, onMore }: Props) {
  const { accent } = useColors();
  const hasMore = videos.length >= most;
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <AppText role="heading" style={styles.title}>
          {title}
        </AppText>
        {hasMore && !isWide && (
          <Press role="link" onPress={onMore} style={styles.link}>
            <AppText style={{ color: accent }}>{more}</AppText>
          </Press>
        )}
      </View>
      {isWide ? (
        // The key resets the scroll position when the list reuses this view for another section.
        <ScrollView
          key={title}
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.strip}
        >
          {videos.slice(0, most - 1).map((video, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: videos have no id
            <Tile key={index} video={video} onPress={() => onOpen(video)} />
          ))}
          {hasMore && <MoreTile onPress={onMore} />}
        </ScrollView>
      ) : (
        videos.slice(0, most).map((video, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: videos have no id
          <VideoCard key={index} video={video} onPress={() => onOpen(video)} />
        ))
      )}
    </View>
  );
}

interface VideoProps {
  video: DocumentItem;
  onPress: () => void;
}

function VideoCard({ video, onPress }: VideoProps) {
  return (
    <Press onPress={onPress} style={styles.card}>
      <VideoPicture video={video} />
      <View style={[styles.band, styles.dark]}>
        <AppText numberOfLines={3} style={[styles.name, styles.light]}>
          {video.DocumentName}
        </AppText>
        {!!video.Description && (
          <AppText numberOfLines={2} style={[styles.small, styles.light]}>
            {video.Description}
          </AppText>
        )}
        <AppText style={[styles.small, styles.light, styles.posted]}>{phrase`Đã đăng ${video.Updated}`}</AppText>
      </View>
    </Press>
  );
}

const useTileSize = () => {
  const side = useWindowDimensions().width / 3;
  return { width: side, height: side };
};

function Tile({ video, onPress }: VideoProps) {
  const { surface } = useColors();
  return (
    <Press onPress={onPress} style={[styles.tile, useTileSize()]}>
      <VideoPicture video={video} />
      <View style={[styles.band, { backgroundColor: surface }]}>
        <AppText numberOfLines={2} style={[styles.small, { textAlign: 'center' }]}>
          {video.DocumentName}
        </AppText>
      </View>
    </Press>
  );
}

function MoreTile({ onPress }: { onPress: () => void }) {
  const { accent, surface } = useColors();
  return (
    <Press onPress={onPress} style={[styles.tile, styles.more, useTileSize(), { backgroundColor: surface }]}>
      <Icon name="arrow-right" color={accent} />
      <AppText style={{ color: accent }}>{more}</AppText>
    </Press>
  );
}

const styles = StyleSheet.create({
  section: { gap: space.m, paddingBottom: space.l },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: touch, paddingHorizontal: space.l },
  title: { flex: 1, fontSize: font.large, fontWeight: '700' },
  link: { minHeight: touch, justifyContent: 'center' },
  strip: { gap: space.m, paddingHorizontal: space.l },
  card: { height: 220, marginHorizontal: space.l, borderRadius: radius.m, overflow: 'hidden' },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: space.s },
  dark: { backgroundColor: 'rgba(0,0,0,0.65)' },
  light: { color: '#fff' },
  name: { fontWeight: '700' },
  small: { fontSize: font.small },
  posted: { fontStyle: 'italic', textAlign: 'right' },
  tile: { borderRadius: radius.m, overflow: 'hidden' },
  more: { alignItems: 'center', justifyContent: 'center', gap: space.s },
});
