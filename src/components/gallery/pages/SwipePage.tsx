import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/carousel/Carousel';
import { ActionConfirmRow } from '@/components/swipe/ActionConfirmRow';
import { GmailStyleSwipeableRow } from '@/components/swipe/GmailStyleSwipeableRow';
import { Card } from '@/components/view/Card';
import { ToastSuccess } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { Example, Examples } from '../Examples';

const cards = ['Điện máy Minh Anh', 'Điện máy Hoàng Phát', 'Điện máy Phú Mỹ'];

export function SwipePage() {
  const { greylight } = useColors();
  const [rows, setRows] = useState(['Hình trưng bày 1', 'Hình trưng bày 2', 'Hình trưng bày 3']);
  return (
    <Examples>
      <Example title="GmailStyleSwipeableRow: kéo sang trái để xoá">
        {rows.map((row) => (
          <GmailStyleSwipeableRow key={row} deleteItem={() => setRows(rows.filter((other) => other !== row))}>
            <Row text={row} />
          </GmailStyleSwipeableRow>
        ))}
        <GmailStyleSwipeableRow enableRight enableLeft deleteItem={() => undefined}>
          <Row text="Đã gửi: kéo sang phải để lưu trữ" />
        </GmailStyleSwipeableRow>
      </Example>
      <Example title="ActionConfirmRow: kéo sang trái để duyệt">
        <ActionConfirmRow confirmAction={() => ToastSuccess('Xác nhận')} rejectAction={() => ToastSuccess('Từ chối')}>
          <Row text="Cửa hàng mới" />
        </ActionConfirmRow>
      </Example>
      <Example title="Carousel">
        <View style={styles.wide}>
          <Carousel
            count={cards.length}
            share={0.9}
            renderPage={(index) => (
              <Card style={styles.card}>
                <AppText style={{ fontWeight: '700' }}>{cards[index]}</AppText>
                <AppText style={{ fontSize: font.small, color: greylight }}>{`Thẻ ${index + 1}`}</AppText>
              </Card>
            )}
          />
        </View>
      </Example>
    </Examples>
  );
}

function Row({ text }: { text: string }) {
  const { light } = useColors();
  return (
    <View style={[styles.row, { backgroundColor: light }]}>
      <AppText>{text}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 64, justifyContent: 'center', paddingHorizontal: space.l },
  wide: { marginHorizontal: -space.l },
  card: { margin: space.xs, minHeight: 120 },
});
