import { HeaderCustom } from '@/components/header/HeaderCustom';
import type { Navigation } from '@/core/navigation/navigation';

interface Props {
  navigation: Navigation;
  isMap: boolean;
  onMap: (isMap: boolean) => void;
}

/** Changes between the list and the map. */
export const ListHeader = ({ navigation, isMap, onMap }: Props) => (
  <HeaderCustom
    title="Danh sách cửa hàng"
    leftFunc={() => navigation.goBack()}
    iconRight={isMap ? 'list' : 'map'}
    rightFunc={() => onMap(!isMap)}
  />
);
