import { useState } from 'react';
import type { LocalPhoto } from '@/storage/photos/photoReads';
import { DrawingCanvas } from './DrawingCanvas';
import type { Picture } from './picture';
import { StampReview } from './StampReview';
import type { Drawing } from './shapes';

interface Props {
  /** Any photo; the stamp shows what is known of its store. */
  itemPhoto: Partial<LocalPhoto>;
  /** Gets the new photo if a drawn copy was saved. */
  onClose: (copy?: LocalPhoto) => unknown;
}

/** Draws on a copy of a photo, stamps it and keeps it as a new photo of the same report. */
export function ImageDrawReview({ itemPhoto, onClose }: Props) {
  const [drawing, setDrawing] = useState<Drawing>();
  const [drawn, setDrawn] = useState<Picture>();

  if (drawn) {
    return <StampReview itemPhoto={itemPhoto} drawn={drawn} onBack={() => setDrawn(undefined)} onKept={onClose} />;
  }
  const review = (picture: Picture, made: Drawing) => {
    setDrawing(made);
    setDrawn(picture);
  };
  return <DrawingCanvas photoPath={itemPhoto.photoPath} begun={drawing} onClose={() => onClose()} onSend={review} />;
}
