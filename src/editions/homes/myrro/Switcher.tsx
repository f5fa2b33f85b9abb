/*
 * Draws the band of tabs that changes the menu between today's stores and the functions. It keeps
 * no state: the caller passes `isToday` and learns of presses through the two callbacks. Both tabs
 * take their mark from that one flag, one of them negated, so they are never chosen together.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { font, radius, shadow } from '@/Themes/tokens';

interface Props {
  isToday: boolean;
  /** Without it there are only the functions. */
  onToday?: () => void;
  onFunctions: () => void;
}

/**
 * Exported because the summary above and the stores below each leave half of it free.
 */
export const switcherHeight = 80;

/** Floats over the upper edge of the menu. */
export function Switcher({ isToday, onToday, onFunctions }: Props) {
  const { light, switchEnable, info } = useColors();
  // `box-none` lets touches in the 60 points on either side of the band through to what lies
  // beneath, while the tabs still take their own.
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <View role="tablist" style={[styles.band, { backgroundColor: light }]}>
        {onToday && <Choice icon="today" label="Hôm nay" color={switchEnable} isChosen={isToday} onPress={onToday} />}
        <Choice icon="view-list" label="Chức năng" color={info} isChosen={!isToday} onPress={onFunctions} />
      </View>
    </View>
  );
}

interface ChoiceProps {
  icon: string;
  label: string;
  color: string;
  isChosen: boolean;
  onPress: () => void;
}

function Choice({ icon, label, color, isChosen, onPress }: ChoiceProps) {
  const { light, white } = useColors();
  // Serves for what is drawn on `light`: the label, the border and the icon of a tab not chosen. A
  // chosen mark is reversed, with a white icon on a ground that is worked out against white
  // instead.
  const ink = readable(color, light);
  return (
    <Press role="tab" aria-selected={isChosen} onPress={onPress} style={styles.choice}>
      <View style={[styles.mark, { borderColor: ink, backgroundColor: isChosen ? readable(color, white) : light }]}>
        <Icon type="material" name={icon} size={22} color={isChosen ? white : ink} />
      </View>
      <AppText maxFontSizeMultiplier={1} style={[styles.label, { color: ink }]}>
        {label}
      </AppText>
    </Press>
  );
}

/**
 * The negative `top` centres the band on the menu's edge, from 40 points above to 40 below. With
 * `flex: 1` two tabs share the width equally, and a single one fills it.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: -switcherHeight / 2, left: 0, right: 0, paddingHorizontal: 60 },
  band: {
    height: switcherHeight,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radius.round,
    boxShadow: shadow.raised,
  },
  choice: { flex: 1, height: switcherHeight, alignItems: 'center', justifyContent: 'center', gap: 2 },
  mark: { width: 40, height: 40, borderRadius: 20, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: font.small, fontWeight: '600' },
});
