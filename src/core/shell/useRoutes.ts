import { routes } from './routes';

export const firstRoute = 'HomePageMain';

/** The screens that can be opened now. */
export const useRoutes = () => routes;

/** Whether all screens are loaded. On a phone they always are. */
export const areAllHere = () => true;
