import type { Ref } from 'react';

/** A face, in points of the camera view. */
export interface Face {
  x: number;
  y: number;
  width: number;
  height: number;
  rightEye: { x: number; y: number };
  leftEye: { x: number; y: number };
}

export interface Shot {
  /** A temporary address. */
  uri: string;
  width: number;
  height: number;
  /** Only when asked for. */
  base64?: string;
}

export interface ShotOptions {
  /** The JPEG quality, from 0 to 1. */
  quality?: number;
  base64?: boolean;
  /** False: without a sound, where the phone allows it. */
  shutterSound?: false;
}

export interface CameraHandle {
  takePicture(options?: ShotOptions): Promise<Shot>;
}

/** The live picture of a camera; it fills its parent, and needs the camera permission. */
export interface CameraViewProps {
  ref?: Ref<CameraHandle>;
  lens: 'front' | 'back';
  flash?: 'auto' | 'off' | 'on';
  /** From 0 to 1. */
  zoom?: number;
  /** Is called with each QR code in view, repeatedly as long as it is there. */
  onCode?: (text: string) => void;
  /** Reads the barcodes of products too. */
  allCodes?: boolean;
  /** Is called with the first face in view, or null. Never called where the platform cannot detect faces. */
  onFace?: (face: Face | null) => void;
  /** The camera cannot be opened. */
  onFailure?: (error: string) => void;
}
