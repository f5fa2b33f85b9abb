import { View } from 'react-native';
import type { AnimationProps } from './types';

export const Animation = ({ style }: AnimationProps) => <View style={style} />;
