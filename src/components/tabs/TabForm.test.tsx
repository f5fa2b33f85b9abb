import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { FaultPlace, useFault } from '@/components/form/fault';
import { emit } from '@/core/events/events';
import { configureStore } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { TabForm } from './TabForm';

const store = configureStore();
const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

let refuse: ReturnType<typeof useFault>[1];

function Report() {
  const [fault, showPlace] = useFault();
  refuse = showPlace;
  return (
    <FaultPlace value={fault}>
      <TabForm
        routes={['Entries', 'Photos'].map((title) => ({ key: title, title }))}
        renderScene={({ title }) => <AppText>{title}</AppText>}
        pageOf={({ group }) => (group ? 1 : 0)}
      />
    </FaultPlace>
  );
}

const page = () => screen.getByRole('tab', { selected: true });

test('a refusal and the event JUMP_TOTAB change the page only in the form in front', async () => {
  await render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Report" component={Report} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(() => refuse({ group: 'front' }));
  expect(page()).toHaveTextContent('Photos');
  await act(() => refuse({ field: 'price' }));
  expect(page()).toHaveTextContent('Entries');

  await act(() => navigation.dispatch(StackActions.push('Report')));
  await act(() => emit('JUMP_TOTAB', 1));
  expect(page()).toHaveTextContent('Photos');
  await act(() => navigation.goBack());
  expect(page()).toHaveTextContent('Entries');
});
