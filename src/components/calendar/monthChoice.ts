/** A year and month with their names; a part that is not chosen is absent. */
export interface MonthChoice {
  year?: number;
  yearname?: string;
  month?: number;
  monthname?: string;
}

const yearPart = (year: number) => ({ year, yearname: `Năm ${year}` });
const monthPart = (month: number) => ({ month, monthname: `Tháng ${month}` });

export const monthOf = (date: Date): Required<MonthChoice> => ({
  ...yearPart(date.getFullYear()),
  ...monthPart(date.getMonth() + 1),
});

export function toggleYear({ year: chosen, yearname, ...rest }: MonthChoice, year: number): MonthChoice {
  return chosen === year ? rest : { ...rest, ...yearPart(year) };
}

export function toggleMonth({ month: chosen, monthname, ...rest }: MonthChoice, month: number): MonthChoice {
  return chosen === month ? rest : { ...rest, ...monthPart(month) };
}
