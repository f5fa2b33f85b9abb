import type { FieldRequest } from '../request.ts';
import { session } from './session.ts';

/** Every request that the server answers; a new family adds its line here. */
export const families: FieldRequest[] = [...session];
