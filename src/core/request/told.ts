import { reasonOf } from '../format/text';
import { ToastError } from '../overlay/toasts';

/** For `load().catch(told)`: tells the user why the load failed, and returns undefined. */
export const told = (error: unknown): undefined => void ToastError(reasonOf(error));
