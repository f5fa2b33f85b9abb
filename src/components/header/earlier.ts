// How earlier headers found out whether a phone has a notch.
import { Dimensions } from 'react-native';

interface Size {
  width: number;
  height: number;
}

const measures = ({ width, height }: Size, sizes: number[]) => sizes.includes(width) || sizes.includes(height);

/** Whether the window has the size of a phone with a notch. */
export const isIphoneX = () => measures(Dimensions.get('window'), [780, 812, 844, 896, 926]);
export const isIPhoneXSize = (size: Size) => measures(size, [812]);
export const isIPhoneXrSize = (size: Size) => measures(size, [896]);
