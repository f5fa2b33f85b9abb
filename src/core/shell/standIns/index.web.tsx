import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { space, touch } from '@/Themes/tokens';
import { pushStrip } from '../../overlay/overlay';
import { AppText } from '../../view/AppText';
import { addStandIns } from './addStandIns';

let isTold = false;

/** Tells the user once that the position is a stand-in, until they press the note. The drawn picture says so itself. */
function tellOfPlace() {
  if (isTold) return;
  isTold = true;
  const close = pushStrip({
    edge: 'top',
    node: (
      <Pressable role="status" onPress={() => close()} style={styles.note}>
        <AppText style={styles.text}>Vị trí mẫu: cửa hàng đầu tiên</AppText>
        <Icon name="times" size={16} color="#fff" />
      </Pressable>
    ),
  });
}

addStandIns(navigator, tellOfPlace);

const styles = StyleSheet.create({
  note: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
  },
  text: { flexShrink: 1, color: '#fff', fontWeight: '700' },
});
