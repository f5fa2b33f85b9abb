import { HeaderCustom } from '@/components/header/HeaderCustom';
import { ManageMessenger, type Navigation } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { openDrawer } from './Header';
import { useUnread } from './useUnread';

/** The usual header, with buttons for the drawer and the messages. */
export function HomeBar({ navigation }: { navigation: Navigation }) {
  const { employeeName } = useAppState((state) => state.userinfo);
  return (
    <HeaderCustom
      isHome
      title={employeeName}
      iconLeft="bars"
      leftFunc={() => openDrawer(navigation)}
      iconRight="bell"
      rightFunc={() => ManageMessenger({ navigation })}
      countNotify={useUnread()}
    />
  );
}
