import { Pressable, View } from 'react-native';
import { AppText } from '@/core/view/AppText';
import type { MapProps } from './types';

export type { MapHandle, Pin, Place } from './types';

/** The pins as buttons. */
export const PlaceMap = ({ pins = [], onPin }: MapProps) => (
  <View>
    {pins.map(({ id, title }) => (
      <Pressable key={id} role="button" onPress={() => onPin?.(id)}>
        <AppText>{title}</AppText>
      </Pressable>
    ))}
  </View>
);
