import { LoadingDefault, type LoadingProps } from './LoadingDefault';

/** The busy view of the build's edition; screens leave it in place and bind `isLoading`. */
export const LoadingView = (props: LoadingProps) => <LoadingDefault {...props} />;
