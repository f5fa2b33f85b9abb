import type { Flatten } from './types';

export const flatten: Flatten = async () => 'data:image/jpeg;base64,ZHJhd24=';
