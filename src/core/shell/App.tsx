import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { navigationRef, type RouteParams } from '../navigation/navigation';
import { MessageInfo } from '../overlay/dialogs';
import { OverlayHost } from '../overlay/overlay';
import { configureStore } from '../state/store';
import { routes } from './routes';

const Stack = createNativeStackNavigator<RouteParams>();
const store = configureStore();

export function App() {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <KeyboardProvider>
          <Provider store={store}>
            <NavigationContainer
              ref={navigationRef}
              onUnhandledAction={() => MessageInfo('Chức năng này chưa có trong ứng dụng của bạn')}
            >
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                {Object.entries(routes).map(([name, screen]) => (
                  <Stack.Screen key={name} name={name} getComponent={screen} />
                ))}
              </Stack.Navigator>
            </NavigationContainer>
            <OverlayHost root />
          </Provider>
        </KeyboardProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
