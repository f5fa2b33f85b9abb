import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { fakeApp } from '@/platform/appState/index.fake';
import { useLeaving, useWayBack } from './leaving';
import type { ScreenProps } from './navigation';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();

const Home = () => <Text>home</Text>;
const Camera = () => <Text>camera</Text>;
function Report() {
  const [isForm, setForm] = useState(true);
  useWayBack(isForm, () => setForm(false));
  return <Text>{isForm ? 'form' : 'list'}</Text>;
}
let close: () => void;
function Sending({ navigation }: ScreenProps) {
  close = useLeaving({ navigation, hasEntries: true, isBusy: true });
  return <Text>sending</Text>;
}
/** What an iPhone does when the user swipes a screen away. */
const swipe = () => navigation.dispatch({ ...StackActions.pop(), source: navigation.getCurrentRoute()?.key });
const shown = () => screen.getByText(/./).children[0];

beforeEach(async () => {
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Report" component={Report} />
        <Stack.Screen name="Camera" component={Camera} />
        <Stack.Screen name="Sending" component={Sending as () => React.ReactElement} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigation.navigate('Report'));
});

test.each([
  ['a swipe', swipe],
  ['the back button', fakeApp.pressBack],
])('%s closes the form first; after that, the screen can be left', async (_, goBack) => {
  await act(() => void goBack());
  expect(shown()).toBe('list');
  expect(fakeApp.pressBack()).toBe(false);
  await act(swipe);
  expect(shown()).toBe('home');
});

test('the form blocks neither the back button of a screen above it nor code that closes the screen', async () => {
  await act(() => navigation.navigate('Camera'));
  expect(fakeApp.pressBack()).toBe(false);
  await act(() => navigation.dispatch(StackActions.popToTop()));
  expect(shown()).toBe('home');
  await act(() => navigation.navigate('Report'));
  await act(() => navigation.goBack());
  expect(shown()).toBe('home');
});

test('a screen stays open while its entries are being sent', async () => {
  await act(() => navigation.navigate('Sending'));
  await act(swipe);
  expect(shown()).toBe('sending');
  await act(() => close());
  expect(shown()).toBe('form');
});
