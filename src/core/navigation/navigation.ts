import { CommonActions, createNavigationContainerRef, type NavigationProp } from '@react-navigation/native';
import type { ComponentType } from 'react';

/** The server names screens by text, so any text is a route here, and each screen declares its own parameters. */
export type RouteParams = Record<string, object | undefined>;
export type Navigation = NavigationProp<RouteParams>;

export interface ScreenProps<Params = object> {
  navigation: Navigation;
  route: { name: string; params: Params };
}

// biome-ignore lint/suspicious/noExplicitAny: every screen has parameters of its own
type Load = () => ComponentType<any>;

/** Route name → its screen, loaded when it is first opened. */
export type Routes = Record<string, Load & { needs?: string[] }>;

/** A screen that opens only with a parameter, or with one of several. */
export const needing = (needs: string | string[], load: Load) => Object.assign(load, { needs: [needs].flat() });

/** Opens routes from code that has no `navigation` of a screen. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** Closes this very screen, even when another one lies on it. */
export const closeScreen = (navigation: Navigation) =>
  navigation.dispatch({ ...CommonActions.goBack(), target: navigation.getState()?.key });

/** Opens the notification list: the bell of the homes. */
export const ManageMessenger = ({ navigation }: Pick<ScreenProps, 'navigation'>) => navigation.navigate('ManageNotify');
