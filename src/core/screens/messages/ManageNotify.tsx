import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { AppModal } from '@/components/modal/AppModal';
import { Tabs } from '@/components/tabs/Tabs';
import { emit } from '@/core/events/events';
import { removeVietnameseTones } from '@/core/format/text';
import { linkOf } from '@/core/messages/pushLink';
import type { MessageRow } from '@/core/messages/store';
import type { ScreenProps } from '@/core/navigation/navigation';
import { alertConfirm } from '@/core/overlay/dialogs';
import { addressWithIdentity, personOf } from '@/core/request/identity';
import { useColors } from '@/core/state/store';
import { InAppMess } from './InAppMess';
import { MessageItem } from './MessageItem';
import { useLink } from './useLink';
import { useMessageList } from './useMessageList';

export function ManageNotify({ navigation }: ScreenProps) {
  const { light } = useColors();
  const { bottom } = useSafeAreaInsets();
  const { isLoading, kinds, markRead, markAllRead } = useMessageList();
  const [index, setIndex] = useState(0);
  const [inApp, setInApp] = useState<number>();
  const { open: openLink, browser } = useLink(navigation, identify);

  const closeInApp = () => setInApp(undefined);
  const leave = () => {
    emit('RELOAD_NOTIFY_LIST');
    navigation.goBack();
  };
  const open = (message: MessageRow) => {
    void markRead(message);
    if (message.typeReport === 'InApp') setInApp(message.id);
    else navigation.navigate('NotifyDetail', message);
  };
  return (
    <View style={{ flex: 1, backgroundColor: light, paddingBottom: bottom }}>
      <HeaderCustom
        title="Quản lý thông báo"
        leftFunc={leave}
        iconRight="check-double"
        rightFunc={() => alertConfirm('Thông báo', 'Bạn có muốn đọc tất cả các tin nhắn', markAllRead)}
      />
      <LoadingView isLoading={isLoading} title="Đang cập nhật dữ liệu" />
      {!isLoading && kinds.length > 0 && (
        <Tabs
          tabs={kinds}
          index={Math.min(index, kinds.length - 1)}
          onIndex={setIndex}
          renderPage={({ rows }) => (
            <GroupedList
              rows={rows}
              renderRow={(message, index) => (
                <MessageItem
                  message={message}
                  index={index}
                  onOpen={() => open(message)}
                  onLink={() => openLink(linkOf(message.hyperLinks), message.title)}
                />
              )}
            />
          )}
        />
      )}
      <AppModal visible={inApp !== undefined} isLocked onClose={closeInApp}>
        {inApp !== undefined && <InAppMess inAppId={inApp} isViewDetail={1} close={closeInApp} />}
      </AppModal>
      {browser}
    </View>
  );
}

/** Pages that are opened from the list get the name without its tone marks. */
const identify = (address: string) =>
  addressWithIdentity(address, {
    joiner: '?appShare=',
    record: (user) => ({ ...personOf(user), employeeName: removeVietnameseTones(user.employee.employeeName) }),
  });
