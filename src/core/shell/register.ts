import 'expo';
import 'react-native-gesture-handler';
import { AppRegistry } from 'react-native';
import { edition } from '@/editions/config';
import { App } from './App';

const appName = { name: 'quellora', displayName: 'quellora' };

// After the application was swept away older phones start it anew for each position: this tells them that nobody listens.
if (edition.tracker?.when === 'away') require('expo-task-manager');

AppRegistry.registerComponent(appName.name, () => App);
