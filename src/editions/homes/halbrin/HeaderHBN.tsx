import { Avatar } from '@/components/view/Avatar';
import { useAppState, useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { Bell } from '../parts/Bell';
import { HeaderBand, type HeaderProps, Names } from '../parts/Header';

export function HeaderHBN({ navigation, onShowMenu }: HeaderProps) {
  const { primary, white } = useColors();
  const photo = useAppState((state) => state.userinfo.photo);
  return (
    <HeaderBand ground={primary}>
      <Bell navigation={navigation} color={white} badge={white} />
      <Names color={white} label="Code: " />
      <Press aria-label="Menu" onPress={onShowMenu}>
        <Avatar photo={photo} size={62} />
      </Press>
    </HeaderBand>
  );
}
