import { routes } from './routes';

export const firstRoute = 'HomePageMain';

/** The screens that can be opened by now. */
export const useRoutes = () => routes;

export const areAllHere = () => true;
