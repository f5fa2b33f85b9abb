import { StatusBar } from 'react-native';
import { readable } from './readable';

/** Lets the phone's clock and battery stand out from the colour behind them, until another screen sets its own. */
export const StatusIcons = ({ ground }: { ground: string }) => (
  <StatusBar barStyle={readable('#fff', ground) === '#fff' ? 'light-content' : 'dark-content'} />
);
