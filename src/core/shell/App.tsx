import { useEffect } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { OverlayHost } from '../overlay/overlay';
import { Frame } from '../view/Frame';
import { DatabaseNotice } from './DatabaseNotice';
import { Rescue } from './Rescue';
import { Root } from './Root';
import { countWindow } from './start';
import { store } from './store';

export function App() {
  useEffect(countWindow, []);
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <KeyboardProvider>
          <Provider store={store}>
            <OverlayHost>
              <Frame instead={(retry) => <Rescue onRetry={retry} />}>
                <Root />
              </Frame>
            </OverlayHost>
            <DatabaseNotice />
          </Provider>
        </KeyboardProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
