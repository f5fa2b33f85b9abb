import { ToastError } from '../overlay/toasts';

/** For what does not come, `load().catch(told)`: the user hears why, and nothing is known. */
export const told = ({ message }: Error): undefined => void ToastError(message);
