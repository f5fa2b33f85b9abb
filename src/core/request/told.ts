import { reasonOf } from '../format/text';
import { ToastError } from '../overlay/toasts';

/** For what does not come, `load().catch(told)`: the user hears why, and nothing is known. */
export const told = (error: unknown): undefined => void ToastError(reasonOf(error));
