// Fetches the parts into which the build is split.
import 'expo';
import { AppRegistry } from 'react-native';
import { followBrowserBack } from '../navigation/browserBack';
import { App } from './App';
import { keepCoveredScreens } from './coveredScreens';
import { showInPhoneFrame } from './phoneFrame';

const name = 'quellora';

if (!showInPhoneFrame()) {
  keepCoveredScreens();
  followBrowserBack();
  // Only `npm start` says so, and only with the demonstration's own server.
  if (__DEV__ && process.env.EXPO_PUBLIC_FIELD_SERVER) require('./standIns');
  AppRegistry.registerComponent(name, () => App);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
  if (__DEV__ || process.env.EXPO_PUBLIC_LAB) void import('./lab');
}
