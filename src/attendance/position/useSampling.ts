import { useEffect, useEffectEvent, useState } from 'react';
import { CheckLocation } from '@/core/location/permission';
import { currentPosition } from '@/platform/location';
import type { Position, PositionOptions } from '@/platform/location/types';

type Sample = Pick<Position, 'latitude' | 'longitude' | 'accuracy'>;

const most = 5;
const wish: PositionOptions = { highAccuracy: true, timeout: 15_000, maximumAge: 0 };

const isSame = (one: Sample, other: Sample) =>
  one.latitude === other.latitude && one.longitude === other.longitude && one.accuracy === other.accuracy;

/** The list with a sample that it does not have yet. */
const withSample = (samples: Sample[], { latitude, longitude, accuracy }: Sample): Sample[] => {
  const sample = { latitude, longitude, accuracy };
  const isNew = samples.length < most && !samples.some((known) => isSame(known, sample));
  return isNew ? [...samples, sample] : samples;
};

/** Reads the phone's position every second until there are `count` different ones, or 5. `onDone` gets them once. */
export function useSampling(count: number, onDone: (samples: Sample[]) => void): Sample[] {
  const [samples, setSamples] = useState<Sample[]>([]);
  const done = useEffectEvent(onDone);
  const isDone = samples.length === Math.min(count, most);

  useEffect(() => {
    if (isDone) return;
    let isOpen = true;
    const look = (isQuiet?: true) =>
      currentPosition({ ...wish, isQuiet })
        .then((position) => isOpen && setSamples((known) => withSample(known, position)))
        .catch((error) => console.log(`position: ${error}`));
    // A mark with a note comes here without any question about the permission.
    void CheckLocation(() => isOpen && look());
    const timer = setInterval(() => look(true), 1000);
    return () => {
      isOpen = false;
      clearInterval(timer);
    };
  }, [isDone]);
  useEffect(() => {
    if (isDone) done(samples);
  }, [isDone, samples]);

  return samples;
}
