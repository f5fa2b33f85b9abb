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
  /** Moves the map to a place. `span` is the number of degrees visible from top to bottom. */
  moveTo: (place: Place, span?: number) => void;
}

export interface MapProps {
  ref?: Ref<MapHandle>;
  /** The middle of the map at first. */
  start: Place;
  span?: number;
  pins?: readonly Pin[];
  /** Called with the id of a pressed pin. Without it, the map itself shows the texts of the pin. */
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
