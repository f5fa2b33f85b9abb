import { useState } from 'react';
import { ChipBar } from '@/components/chips/ChipBar';
import type { Week } from './monthRows';

interface Props {
  weeks: Week[];
  week: Week['value'] | undefined;
  onWeek: (week: Week['value']) => void;
}

/** Shown in the sheet that chooses the month. A tap changes the page below at once. */
export function WeekChips({ weeks, week, onWeek }: Props) {
  const [chosen, setChosen] = useState(week);
  return (
    <ChipBar
      chips={weeks.map(({ name, value }) => ({ id: value, name }))}
      chosen={chosen === undefined ? [] : [chosen]}
      onPress={({ id }) => {
        setChosen(id);
        onWeek(id);
      }}
    />
  );
}
