import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { iconAnimation } from '@/components/animation/animations';
import { IconAnimation } from '@/components/animation/IconAnimation';
import { Press } from '@/core/view/Press';
import { touch } from '@/Themes/tokens';
import type { Figures } from './useFigures';

interface Props {
  of: Figures;
  style?: StyleProp<ViewStyle>;
}

/** Loads the figures of a card again. It is disabled while they load. */
export const RefreshButton = ({ of: { isLoading, reload }, style }: Props) => (
  <Press
    aria-label="Tải lại"
    aria-busy={isLoading}
    disabled={isLoading}
    onPress={reload}
    style={[styles.button, style]}
  >
    <IconAnimation isLoop={isLoading} sourceIcon={iconAnimation} />
  </Press>
);

const styles = StyleSheet.create({
  button: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
});
