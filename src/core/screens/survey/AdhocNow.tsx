import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Animation } from '@/components/animation/Animation';
import { surveyAnimation } from '@/components/animation/animations';
import { Carousel } from '@/components/carousel/Carousel';
import { Button } from '@/components/view/Button';
import { WebView } from '@/components/webView/WebView';
import type { FormNow } from '@/core/request/forms';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { scaleSize } from '@/Themes/sizes';
import { space } from '@/Themes/tokens';
import { useSurvey } from './useSurvey';

interface Props {
  data: Partial<FormNow>;
}

/** A survey that covers the application until the server has the answers. Must be in a full-screen modal. */
export function AdhocNow({ data }: Props) {
  const insets = useSafeAreaInsets();
  const [page, setPage] = useState(0);
  return (
    <View style={{ flex: 1, paddingTop: insets.top }}>
      <Carousel
        count={2}
        index={page}
        onIndex={setPage}
        renderPage={(index) => (index ? <Form data={data} /> : <Introduction data={data} onStart={() => setPage(1)} />)}
      />
    </View>
  );
}

function Introduction({ data, onStart }: Props & { onStart: () => void }) {
  const { accent, greylight } = useColors();
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.introduction}>
        <AppText role="heading" style={styles.title}>
          {data.title}
        </AppText>
        <Animation source={surveyAnimation} style={styles.animation} />
        <AppText style={[styles.guid, { color: accent }]}>{data.guid}</AppText>
        <AppText style={[styles.text, { color: greylight }]}>{data.subTitle}</AppText>
      </ScrollView>
      <Button title="Bắt đầu thực hiện" onPress={onStart} />
    </View>
  );
}

/** The server's forms are made for wide windows. */
const halfScale = 'width=device-width,initial-scale=0.5, maximum-scale=0.5, user-scalable=0.0';

function Form({ data }: Props) {
  const { address, finish } = useSurvey(data);
  return (
    <View style={{ flex: 1 }}>
      {address && <WebView url={address} viewport={halfScale} />}
      <Button title="Hoàn thành" onPress={finish} style={styles.finish} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: space.xl },
  introduction: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.m },
  title: { fontSize: scaleSize(24), fontWeight: '700', textAlign: 'center' },
  animation: { width: '100%', height: '50%' },
  guid: { fontWeight: '700', textAlign: 'center' },
  text: { textAlign: 'center' },
  finish: { margin: space.l },
});
