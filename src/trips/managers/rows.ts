import { groupDataByKey } from '@/core/format/lists';
import { isValid } from '@/core/format/numbers';
import { type Flag, listIn } from '@/core/format/read';
import type { Id } from '@/storage/rawReports/rawReports';
import type { TripDay } from '../model/days';

type Text = string | null;

/** In place of the id of an employee. */
export const everybody = 0;

export interface ConfirmEmployee {
  employeeId: Id;
  employeeCode: Text;
  employeeName: Text;
}

/** A trip of an employee; whatever else the server tells of it goes back as it came. */
export interface TripConfirmRow extends ConfirmEmployee {
  /** JSON: its `TripConfirmLine`s. */
  jsonPlan?: Text;
  jsonActual?: Text;
}

/** One version of a trip; amounts are whole VND. */
export interface TripConfirmLine {
  /** JSON: its places. */
  ProvinceList?: Text;
  ProvinceFromName: Text;
  ProvinceToName: Text;
  FromDate: TripDay;
  ToDate: TripDay;
  Days?: Flag;
  SupportKM?: Flag;
  SupportCar?: Flag;
  SupportVehicalOther?: Flag;
  SupportNight?: Flag;
  SupportLunch?: Flag;
  SupportDinner?: Flag;
  SupportOther?: Flag;
  TotalSupport: Flag;
  Note?: Text;
  StatusConfirm: Text;
  /** Of the palette. */
  ColorStatus: Text;
  ConfirmNote?: Text;
  /** 1: confirmed; 0: rejected; null: nothing yet. */
  ConfirmPlan?: Flag;
  /** Only with 0 it can be decided. */
  isLockConfirm?: Flag;
}

export const versions = ['jsonPlan', 'jsonActual'] as const;
/** What was planned, or what was made of it. */
export type Version = (typeof versions)[number];

const isAt = (value: Flag | undefined, number: number) => isValid(value) && Number(value) === number;
export const isConfirmed = ({ ConfirmPlan }: TripConfirmLine) => isAt(ConfirmPlan, 1);
export const isRejected = ({ ConfirmPlan }: TripConfirmLine) => isAt(ConfirmPlan, 0);
export const mayDecide = ({ isLockConfirm }: TripConfirmLine) => isAt(isLockConfirm, 0);

/** The first one is shown. */
export const linesIn = (row: TripConfirmRow, version: Version) => listIn<TripConfirmLine>(row[version]) ?? [];

/** What a manager enters for a version of a trip. */
export interface Decision {
  ConfirmPlan: 1 | 0 | null;
  /** Once a reason is typed; it counts as long as the trip is rejected. */
  ConfirmNote?: string;
}
export type Decisions = Partial<Record<Version, Decision>>;

/** Whether there is something to send. */
export const isMarked = (decisions: Decisions) =>
  Object.values(decisions).some(({ ConfirmPlan }) => ConfirmPlan !== null);

/** A row with what is entered for it. */
export function decided<Row extends TripConfirmRow>(row: Row, decisions: Decisions): Row {
  const changed = Object.entries(decisions).map(([version, { ConfirmPlan, ConfirmNote }]) => {
    const [first, ...others] = linesIn(row, version as Version);
    const reason = ConfirmPlan === 0 && ConfirmNote !== undefined && { ConfirmNote };
    return [version, JSON.stringify([{ ...first, ConfirmPlan, ...reason }, ...others])];
  });
  return { ...row, ...Object.fromEntries(changed) };
}

/** A row under what names it as long as the server has the same trip. */
export interface Confirmation {
  key: string;
  row: TripConfirmRow & { isParent: boolean };
}

export const confirmationsOf = (rows: readonly TripConfirmRow[]): Confirmation[] =>
  groupDataByKey({ arr: [...rows], key: 'employeeId' }).arr.map((row) => ({
    key: JSON.stringify([row.employeeId, row.jsonPlan, row.jsonActual]),
    row,
  }));
