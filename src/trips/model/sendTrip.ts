import type { Trip } from './trip';

/** What the server takes: lists also as JSON texts. An absent value gives null, a null value the text "null". */
export function tripToSend({ unanswered: _, ...trip }: Trip): object {
  const { provinceList, movingSteps, typeAdvance, typeVehicle, moneyLimit, totalSupport } = trip;
  const json = (value: unknown) => (value === undefined ? null : JSON.stringify(value));
  return {
    ...trip,
    moneyLimit: (Number(moneyLimit) || 0) - (Number(totalSupport) || 0),
    provinceWorking: json(provinceList),
    movingSteps: json(movingSteps),
    typeAdvance: json(typeAdvance),
    typeVehicle: typeof typeVehicle === 'string' ? typeVehicle : json(typeVehicle),
  };
}
