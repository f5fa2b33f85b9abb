import 'expo';
import '@/platform/arrays';
import 'react-native-gesture-handler';
import { AppRegistry } from 'react-native';
import { edition } from '@/editions/config';
import { App } from './App';

const appName = { name: 'quellora', displayName: 'quellora' };

// Older phones start a closed application again for each position. The task manager tells them that no task is left.
if (edition.tracker?.when === 'away') require('expo-task-manager');

AppRegistry.registerComponent(appName.name, () => App);
