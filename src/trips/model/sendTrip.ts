import type { Place } from '@/components/map';
import type { Trip } from './trip';

/**
 * What the server takes: lists also as JSON texts, and where the phone is. An absent value gives null, but a vehicle
 * that is absent stays so; a null value gives the text "null".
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
