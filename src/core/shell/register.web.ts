// Needed to load the parts into which the build is split.
import 'expo';
import { AppRegistry, type RootTag } from 'react-native';
import { URLDEFAULT } from '@/editions/config';
import { followBrowserBack } from '../navigation/browserBack';
import { App } from './App';
import { keepCoveredScreens } from './coveredScreens';
import { showInPhoneFrame } from './phoneFrame';

const name = 'quellora';

if (!window.isSecureContext) {
  // A browser gives such a page no storage, no camera and no position.
  document.body.style.cssText = 'margin:24px;font:18px/1.5 system-ui,sans-serif';
  document.body.textContent = `Trình duyệt chỉ chạy được ứng dụng qua https hoặc tại http://localhost:${window.location.port}/`;
} else if (!showInPhoneFrame()) {
  keepCoveredScreens();
  followBrowserBack();
  // Only `npm start` sets this variable, for the demonstration's own server.
  if (__DEV__ && process.env.EXPO_PUBLIC_FIELD_SERVER === URLDEFAULT) require('./standIns');
  AppRegistry.registerComponent(name, () => App);
  const rootTag = document.getElementById('root') as unknown as RootTag;
  AppRegistry.runApplication(name, { rootTag, initialProps: {} });
  if (__DEV__ || process.env.EXPO_PUBLIC_LAB) void import('./lab');
}
