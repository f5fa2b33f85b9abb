/*
 * Shows modal notices, a bottom confirmation, dialogs and toasts, each opened by a button.
 * ModalNotify is controlled by the notice state, while BottomConfirm is opened and hidden through
 * a ref. Both stand beside the scrolling examples in the outer View, not inside them.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { BottomConfirm, type BottomConfirmHandle } from '@/components/notice/BottomConfirm';
import { ModalNotify } from '@/components/notice/ModalNotify';
import { Button } from '@/components/view/Button';
import { alertConfirm, alertError } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { Example, Examples } from '../Examples';

export function NoticesPage() {
  // One value decides both whether the modal shows and its form: undefined hides it, 'one' shows
  // it without a choice, and 'two' sets isChoose. Visibility and form therefore cannot contradict
  // each other.
  const [notice, setNotice] = useState<'one' | 'two'>();
  // Null until BottomConfirm has mounted, hence the optional calls. Confirming has to hide it
  // through the same handle, as no state here tracks whether it is open.
  const confirm = useRef<BottomConfirmHandle>(null);
  return (
    <View style={{ flex: 1 }}>
      <Examples>
        <Example title="ModalNotify">
          <Button kind="quiet" title="Một nút" onPress={() => setNotice('one')} />
          <Button kind="quiet" title="Hai nút" onPress={() => setNotice('two')} />
        </Example>
        <Example title="BottomConfirm">
          <Button kind="quiet" title="Xoá hình đã chọn" onPress={() => confirm.current?.show()} />
        </Example>
        <Example title="Hộp thoại">
          <Button kind="quiet" title="Báo lỗi" onPress={() => alertError('Lỗi dữ liệu trong máy')} />
          <Button kind="quiet" title="Câu hỏi" onPress={() => alertConfirm('Gửi báo cáo', question, done)} />
        </Example>
        <Example title="Thông báo nhanh">
          <Button kind="quiet" title="Thành công" onPress={done} />
          <Button kind="quiet" title="Lỗi" onPress={() => ToastError('Không có kết nối mạng')} />
          <Button kind="quiet" title="Câu dài ở trên" onPress={() => ToastError(long, 'Thông báo', 'top')} />
        </Example>
      </Examples>
      <ModalNotify
        visible={!!notice}
        isChoose={notice === 'two'}
        titleConfirm="Đóng"
        messager="Còn 3 sản phẩm chưa nhập số lượng."
        handleVisibleModal={() => setNotice(undefined)}
        handleOnAgree={() => ToastSuccess('Đồng ý')}
      />
      <BottomConfirm
        ref={confirm}
        title="Bạn chắc chắn muốn xóa 3 hình đã chọn?"
        onConfirm={() => confirm.current?.hide()}
      />
    </View>
  );
}

const question = 'Sau khi gửi dữ liệu sẽ không thể điều chỉnh, Bạn có chắc chắn không ?';
const long =
  'Bạn chưa nhập số lượng của Tủ lạnh Inverter 382 lít ngăn đá trên, vui lòng kiểm tra lại rồi gửi báo cáo một lần nữa.';
/**
 * Passed uncalled to alertConfirm as its callback, and used directly by the success button. Like
 * question and long, it can stand below the component because it is read after the module has
 * loaded.
 */
const done = () => ToastSuccess('Đã gửi báo cáo');
