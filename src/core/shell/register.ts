import 'expo';
import '@/platform/arrays';
import 'react-native-gesture-handler';
import { AppRegistry } from 'react-native';
import { edition } from '@/editions/config';
import { navigationRef } from '../navigation/navigation';
import { App } from './App';

const appName = { name: 'quellora', displayName: 'quellora' };

// Older phones start a closed application again for each position. The task manager tells them that no task is left.
if (edition.tracker?.when === 'away') require('expo-task-manager');

// An error in the handler of a press or a timer would end the application on an iPhone, and leave an empty screen on
// Android. In a browser, only the handler ends. Without screens such an error stays fatal, so that the phone can go back
// to the last package.
const report = ErrorUtils.getGlobalHandler();
ErrorUtils.setGlobalHandler((error, isFatal) => report(error, isFatal && !navigationRef.isReady()));

AppRegistry.registerComponent(appName.name, () => App);
