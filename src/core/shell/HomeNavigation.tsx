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
import { MessageInfo } from '../overlay/dialogs';
import { closeRead } from '../overlay/toasts';
import { useColors } from '../state/store';
import { Frame } from '../view/Frame';
import { Rescue } from './Rescue';
import { ScreenFrame, type ScreenFrameProps } from './ScreenFrame';
import { useLogout } from './useLogout';
import { areAllHere, firstRoute, useRoutes } from './useRoutes';

const Drawer = createDrawerNavigator();
const Stack = createNativeStackNavigator<RouteParams>();

/** The side drawer around the stack of all screens. */
export function HomeNavigation() {
  const { width } = useWindowDimensions();
  const theme = useTheme();
  const logoutAction = useLogout();
  const screen = useRef<string>(undefined);
  /** Closes messages that were read on the previous screen. */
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
        drawerContent={({ navigation }) => (
          <Frame instead={(retry) => <Rescue onRetry={retry} />}>
            <DrawerMenu navigation={navigation} logoutAction={logoutAction} />
          </Frame>
        )}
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

function Screens() {
  const routes = useRoutes();
  const framed = (screen: ScreenFrameProps) => <ScreenFrame needs={routes[screen.route.name]?.needs} {...screen} />;
  // Since iOS 26, a swipe anywhere would leave the screen, such as a half-answered web page or the photo just taken.
  const options = { headerShown: false, fullScreenGestureEnabled: false };
  return (
    <Stack.Navigator initialRouteName={firstRoute} screenOptions={options} screenLayout={framed}>
      {Object.entries(routes).map(([name, screen]) => (
        <Stack.Screen key={name} name={name} getComponent={screen} />
      ))}
    </Stack.Navigator>
  );
}

/** The server names screens that this build may not have. */
function tellUnknownRoute({ type }: NavigationAction) {
  if (type !== 'NAVIGATE' && type !== 'PUSH') return;
  MessageInfo(areAllHere() ? 'Chức năng này chưa có trong ứng dụng của bạn' : 'Đang tải dữ liệu, vui lòng thử lại sau');
}

/** The background colour, which shows between two screens. */
function useTheme() {
  const { light } = useColors();
  return { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: light } };
}
