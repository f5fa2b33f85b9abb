import { createDrawerNavigator } from '@react-navigation/drawer';
import {
  DefaultTheme,
  getFocusedRouteNameFromRoute,
  type NavigationAction,
  NavigationContainer,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { DrawerMenu } from '@/core/screens/drawer/root';
import { APPNAME } from '@/editions/config';
import { navigationRef, type RouteParams } from '../navigation/navigation';
import { checkNetwork, noNetwork } from '../network/network';
import { alertWarning, MessageInfo } from '../overlay/dialogs';
import { closeRead } from '../overlay/toasts';
import { Logout } from '../session/signOut';
import { bindController } from '../state/actions';
import { useAppDispatch, useColors } from '../state/store';
import { firstRoute, routes } from './routes';

const Drawer = createDrawerNavigator();
const Stack = createNativeStackNavigator<RouteParams>();

/** The side drawer around the stack of all screens. */
export function HomeNavigation() {
  const { width } = useWindowDimensions();
  const theme = useTheme();
  const logoutAction = useLogout();
  const screen = useRef<string>(undefined);
  /** Messages end with their screen. */
  const followScreen = () => {
    const now = navigationRef.getCurrentRoute()?.key;
    if (now !== screen.current) closeRead();
    screen.current = now;
  };
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      documentTitle={{ formatter: () => APPNAME }}
      onReady={followScreen}
      onStateChange={followScreen}
      onUnhandledAction={tellUnknownRoute}
    >
      <Drawer.Navigator
        drawerContent={({ navigation }) => <DrawerMenu navigation={navigation} logoutAction={logoutAction} />}
        screenOptions={({ route }) => ({
          headerShown: false,
          drawerType: 'front',
          drawerStyle: { width: width - width / 3.5 },
          // Elsewhere a swipe from the edge goes back.
          swipeEnabled: (getFocusedRouteNameFromRoute(route) ?? firstRoute) === firstRoute,
        })}
      >
        <Drawer.Screen name="Home" component={Screens} />
      </Drawer.Navigator>
    </NavigationContainer>
  );
}

const Screens = () => (
  <Stack.Navigator initialRouteName={firstRoute} screenOptions={{ headerShown: false }}>
    {Object.entries(routes).map(([name, screen]) => (
      <Stack.Screen key={name} name={name} getComponent={screen} />
    ))}
  </Stack.Navigator>
);

/** The server names screens that this build may not have. */
function tellUnknownRoute({ type }: NavigationAction) {
  if (type === 'NAVIGATE' || type === 'PUSH') MessageInfo('Chức năng này chưa có trong ứng dụng của bạn');
}

/** What shows between two screens. */
function useTheme() {
  const { light } = useColors();
  return { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: light } };
}

function useLogout() {
  const dispatch = useAppDispatch();
  return async () => {
    if (await checkNetwork()) Logout(bindController(dispatch));
    else alertWarning(noNetwork);
  };
}
