import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { fakeApp } from '@/platform/appState/index.fake';
import { useWayBack } from './leaving';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();

const Home = () => <Text>home</Text>;
const Camera = () => <Text>camera</Text>;
function Report() {
  const [isForm, setForm] = useState(true);
  useWayBack(isForm, () => setForm(false));
  return <Text>{isForm ? 'form' : 'list'}</Text>;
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
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigation.navigate('Report'));
});

test.each([
  ['a swipe', swipe],
  ['the back button', fakeApp.pressBack],
])('%s closes the form first, and then the screen is free', async (_, goBack) => {
  await act(() => void goBack());
  expect(shown()).toBe('list');
  expect(fakeApp.pressBack()).toBe(false);
  await act(swipe);
  expect(shown()).toBe('home');
});

test('the form keeps neither the button from a screen above it, nor anybody from closing the screen', async () => {
  await act(() => navigation.navigate('Camera'));
  expect(fakeApp.pressBack()).toBe(false);
  await act(() => navigation.dispatch(StackActions.popToTop()));
  expect(shown()).toBe('home');
  await act(() => navigation.navigate('Report'));
  await act(() => navigation.goBack());
  expect(shown()).toBe('home');
});
