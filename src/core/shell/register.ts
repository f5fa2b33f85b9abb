import 'expo';
import 'react-native-gesture-handler';
import { AppRegistry } from 'react-native';
import { App } from './App';

export const appName = { name: 'quellora', displayName: 'quellora' };

AppRegistry.registerComponent(appName.name, () => App);
