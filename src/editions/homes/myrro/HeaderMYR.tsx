/*
 * Draws a header band with the employee's photo, the names and the bell. The photo is read from
 * the store, so a new one there redraws the header, and it doubles as the menu button, whose
 * effect the caller decides through `onShowMenu`.
 */
import { Avatar } from '@/components/view/Avatar';
import { useAppState, useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { Bell } from '../parts/Bell';
import { HeaderBand, type HeaderProps, Names } from '../parts/Header';

export function HeaderMYR({ navigation, onShowMenu }: HeaderProps) {
  const { primary, light, white, dark, success } = useColors();
  const photo = useAppState((state) => state.userinfo.photo);
  return (
    <HeaderBand ground={primary}>
      <Press aria-label="Menu" onPress={onShowMenu}>
        <Avatar photo={photo} size={50} />
      </Press>
      <Names color={white} label="Code: " />
      <Bell navigation={navigation} color={dark} badge={success} style={{ backgroundColor: light }} />
    </HeaderBand>
  );
}
