import { type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  customStyles?: StyleProp<ViewStyle>;
  /** Has no effect. */
  flip?: boolean;
}

/** An empty band at the top of a screen. */
export const WavyHeader = ({ customStyles }: Props) => (
  <View style={customStyles}>
    <View style={{ height: 160 }} />
  </View>
);
