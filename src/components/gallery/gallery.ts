import type { ComponentType } from 'react';

/** What the gallery shows: each part of the kit in its states. A new part adds its page here. */
export const pages: Record<string, () => ComponentType> = {};
