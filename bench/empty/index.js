// The smallest possible application: it only shows a text.
import { createElement } from 'react';
import { AppRegistry, Text } from 'react-native';

AppRegistry.registerComponent('empty', () => () => createElement(Text, null, 'Mật khẩu'));
AppRegistry.runApplication('empty', { rootTag: document.getElementById('root') });
