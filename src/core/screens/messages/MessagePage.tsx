import { type ReactNode, useRef } from 'react';
import { Image, ScrollView, StyleSheet, View, type ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Button } from '@/components/view/Button';
import { onShareLocalFile } from '@/core/files/share';
import { calendarTime } from '@/core/format/dates';
import { linkOf } from '@/core/messages/pushLink';
import type { MessageRow } from '@/core/messages/store';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { GetUrl } from '@/core/request/addresses';
import { isMainAddress } from '@/core/request/hosts';
import { addressWithIdentity, personOf } from '@/core/request/identity';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { snapshot } from '@/platform/snapshot';
import { font, radius, space } from '@/Themes/tokens';
import { addressIn, isPicture } from './body';
import { useLink } from './useLink';

interface Props {
  navigation: Navigation;
  message: MessageRow;
  heading: string;
  /** Renders the text of the message; `open` shows the page of a link in it. */
  renderBody: (body: string, open: (address: string) => void) => ReactNode;
}

/** Shows a message, which can be shared as a picture, and its link. */
export function MessagePage({ navigation, message, heading, renderBody }: Props) {
  const { title, body, createdDate, hyperLinks } = message;
  const colors = useColors();
  const { bottom } = useSafeAreaInsets();
  const region = useRef<ViewInstance>(null);
  const { open, browser } = useLink(navigation, identify);
  const link = linkOf(hyperLinks);

  const share = async () => {
    if (!region.current) return;
    const url = await snapshot(region.current, { quality: 0.8 }).catch(() => undefined);
    if (url) await onShareLocalFile({ title: 'Tin nhắn', message: title ?? '', url });
    else ToastError('Không tạo được hình của tin nhắn');
  };
  return (
    <View style={{ flex: 1, backgroundColor: colors.light, paddingBottom: bottom }}>
      <HeaderCustom title={heading} leftFunc={navigation.goBack} iconRight="share" rightFunc={share} />
      <ScrollView>
        <View ref={region} collapsable={false} style={[styles.region, { backgroundColor: colors.light }]}>
          <AppText role="heading" style={styles.title}>
            {title}
          </AppText>
          {isPicture(link) && <Image source={pictureAt(link)} style={styles.picture} />}
          {renderBody(body ?? '', (address) => open(address, title))}
          <AppText style={[styles.time, { color: colors.greylight }]}>{calendarTime(createdDate)}</AppText>
          {!!link && !isPicture(link) && (
            <Button title="Đi đến" icon="hand-point-right" onPress={() => open(addressIn(link), title)} />
          )}
        </View>
      </ScrollView>
      {browser}
    </View>
  );
}

/** Picture servers need the header, but must not get the session token. */
const pictureAt = (address: string) => ({ uri: GetUrl(address), headers: { Authorization: 'quellora' } });

const identify = async (address: string) =>
  isMainAddress(address) ? addressWithIdentity(address, { joiner: '?appShare=', record: personOf }) : address;

const styles = StyleSheet.create({
  region: { padding: space.l, gap: space.l },
  title: { fontSize: font.large, fontWeight: '700' },
  picture: { height: 160, borderRadius: radius.m },
  time: { fontSize: font.small, textAlign: 'right' },
});
