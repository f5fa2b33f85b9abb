import type { Place } from '@/components/map';
import type { Trip } from './trip';

/**
 * Returns what is sent to the server: the trip with its lists as JSON texts, and the position of the phone if it is
 * known. A missing list becomes null, and null becomes the text "null". A missing vehicle stays missing.
 */
export function tripToSend({ unanswered: _, ...trip }: Trip, position?: Place): object {
  const { provinceList, movingSteps, typeAdvance, typeVehicle, moneyLimit, totalSupport } = trip;
  const json = (value: unknown) => (value === undefined ? null : JSON.stringify(value));
  return {
    ...trip,
    ...(position && { mLatitude: position.latitude, mLongitude: position.longitude }),
    moneyLimit: (Number(moneyLimit) || 0) - (Number(totalSupport) || 0),
    provinceWorking: json(provinceList),
    movingSteps: json(movingSteps),
    typeAdvance: json(typeAdvance),
    typeVehicle: typeof typeVehicle === 'object' ? json(typeVehicle) : typeVehicle,
  };
}
