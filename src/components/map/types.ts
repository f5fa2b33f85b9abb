import type { Ref } from 'react';

export interface Place {
  latitude: number;
  longitude: number;
}

export interface Pin extends Place {
  id: string | number;
  title?: string;
  description?: string;
  color?: string;
}

export interface MapHandle {
  /** Moves there; `span` is how many degrees show from top to bottom. */
  moveTo: (place: Place, span?: number) => void;
}

export interface MapProps {
  ref?: Ref<MapHandle>;
  /** What is shown first. */
  start: Place;
  span?: number;
  pins?: readonly Pin[];
  /** With it the caller shows what was pressed, else the map does. */
  onPin?: (id: Pin['id']) => void;
  line?: readonly Place[];
  /** The phone's own position. */
  me?: Place;
  /** Puts a pin in the middle, under which the user drags the map. */
  centrePin?: boolean;
  /** The place in the middle after each move. */
  onCentre?: (place: Place) => void;
}

export const usualSpan = 0.01;
export const usualPin = 'tomato';
