import type { MessageRow } from '@/core/messages/store';
import type { ScreenProps } from '@/core/navigation/navigation';
import { MessageBody } from './MessageBody';
import { MessagePage } from './MessagePage';

export const NotifyDetail = ({ navigation, route }: ScreenProps<MessageRow>) => (
  <MessagePage
    navigation={navigation}
    message={route.params}
    heading="Chi tiết thông báo"
    renderBody={(body, open) => <MessageBody body={body} onLink={open} />}
  />
);
