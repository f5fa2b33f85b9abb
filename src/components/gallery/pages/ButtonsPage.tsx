/*
 * Renders samples of Button, Card, Badge, LongScroll and EmptyState, each group under its own
 * title, with fixed texts in place of stored data. Presses lead to one of two module-level
 * handlers: press answers at once with a toast, while send returns a promise that stays pending
 * for a while. The page keeps no state of its own, so a press changes nothing in what it passes
 * down. Theme colours come from useColors and go to the small buttons, the badges and the grey
 * address line.
 */
import { View } from 'react-native';
import { Badge } from '@/components/view/Badge';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import { EmptyState } from '@/components/view/EmptyState';
import { LongScroll } from '@/components/view/LongScroll';
import { ToastSuccess } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { Example, Examples } from '../Examples';

/**
 * Resolves with undefined after 2000 ms and never rejects, so it can stand for slow work that
 * succeeds. The promise is returned, not just started, so that whoever calls the handler can wait
 * for its end. The first button and the retry of the second EmptyState share it.
 */
const send = () => new Promise((resolve) => setTimeout(resolve, 2000));
/**
 * Takes no parameters, so whatever a component hands to its handler is dropped and the toast text
 * stays the same.
 */
const press = () => ToastSuccess('Đã bấm');

export function ButtonsPage() {
  const colors = useColors();
  return (
    <Examples>
      <Example title="Button">
        <Button title="Gửi báo cáo" icon="cloud-upload-alt" onPress={send} />
        <Button title="Lưu nháp" kind="quiet" onPress={press} />
        <Button title="Xoá tất cả dữ liệu" kind="danger" icon="trash" onPress={press} />
        <Button title="Quên mật khẩu?" kind="plain" onPress={press} />
        <Button title="Đã khoá" disabled onPress={press} />
        <Button title="Đã chọn" chosen onPress={press} />
        <Button title="Chưa chọn" chosen={false} onPress={press} />
        <View style={{ flexDirection: 'row', gap: space.s }}>
          <Button isSmall title="Cập nhật" color={colors.yellow} onPress={press} />
          <Button isSmall title="Xoá" color={colors.red} onPress={press} />
        </View>
      </Example>
      <Example title="Card">
        <Card onPress={press}>
          <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: space.s }}>
            <AppText style={{ flexShrink: 1, fontWeight: '600' }}>Điện máy Minh Anh</AppText>
            <Badge text="Đã gửi" color={colors.green} />
          </View>
          <AppText style={{ fontSize: font.small, color: colors.greylight }}>24 Nguyễn Trãi, quận 1</AppText>
        </Card>
        <Card>
          <AppText>Thẻ chỉ để đọc</AppText>
        </Card>
      </Example>
      <Example title="Badge">
        <View style={{ flexDirection: 'row', gap: space.s }}>
          <Badge text={3} />
          <Badge text="Chờ duyệt" color={colors.warning} />
          <Badge text="Từ chối" color={colors.danger} />
        </View>
      </Example>
      <Example title="LongScroll">
        <View style={{ height: 120 }}>
          <LongScroll>
            {['Cửa hàng đóng cửa', 'Đang kiểm kê', 'Mất điện', 'Không gặp quản lý', 'Lý do khác'].map((text) => (
              <AppText key={text}>{text}</AppText>
            ))}
          </LongScroll>
        </View>
      </Example>
      <Example title="EmptyState">
        <EmptyState text="Chưa có dữ liệu" />
        <EmptyState text="Không tải được danh sách" detail="Kiểm tra lại kết nối mạng." onRetry={send} />
      </Example>
    </Examples>
  );
}
