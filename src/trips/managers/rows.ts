import { groupDataByKey } from '@/core/format/lists';
import { isValid } from '@/core/format/numbers';
import { type Flag, listIn } from '@/core/format/read';
import type { Id } from '@/storage/rawReports/rawReports';
import type { TripDay } from '../model/days';

type Text = string | null;

/** Replaces the id of an employee when all trips are shown. */
export const everybody = 0;

export interface ConfirmEmployee {
  employeeId: Id;
  employeeCode: Text;
  employeeName: Text;
}

/** A trip of an employee. Other members that the server has sent are sent back unchanged. */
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
  /** A name of the palette, or a colour. */
  ColorStatus: Text;
  ConfirmNote?: Text;
  /** 1: confirmed; 0: rejected; null: not decided. */
  ConfirmPlan?: Flag;
  /** The manager can decide only if this is 0. */
  isLockConfirm?: Flag;
}

export const versions = ['jsonPlan', 'jsonActual'] as const;
/** The trip as it was planned, or as it was made. */
export type Version = (typeof versions)[number];

const isAt = (value: Flag | undefined, number: number) => isValid(value) && Number(value) === number;
export const isConfirmed = ({ ConfirmPlan }: TripConfirmLine) => isAt(ConfirmPlan, 1);
export const isRejected = ({ ConfirmPlan }: TripConfirmLine) => isAt(ConfirmPlan, 0);
export const mayDecide = ({ isLockConfirm }: TripConfirmLine) => isAt(isLockConfirm, 0);

/** The lines of a version, of which only the first one is shown. */
export const linesIn = (row: TripConfirmRow, version: Version) => listIn<TripConfirmLine>(row[version]) ?? [];

/** What a manager enters for a version of a trip. */
export interface Decision {
  ConfirmPlan: 1 | 0 | null;
  /** The typed reason. It counts only while the trip is rejected. */
  ConfirmNote?: string;
}
export type Decisions = Partial<Record<Version, Decision>>;

/** Whether there is something to send. */
export const isMarked = (decisions: Decisions) =>
  Object.values(decisions).some(({ ConfirmPlan }) => ConfirmPlan !== null);

/** Puts the manager's decisions into a row. */
export function decided<Row extends TripConfirmRow>(row: Row, decisions: Decisions): Row {
  const changed = Object.entries(decisions).map(([version, { ConfirmPlan, ConfirmNote }]) => {
    const [first, ...others] = linesIn(row, version as Version);
    const reason = ConfirmPlan === 0 && ConfirmNote !== undefined && { ConfirmNote };
    return [version, JSON.stringify([{ ...first, ConfirmPlan, ...reason }, ...others])];
  });
  return { ...row, ...Object.fromEntries(changed) };
}

/** A row with a key that stays the same as long as the server has the trip unchanged. */
export interface Confirmation {
  key: string;
  row: TripConfirmRow & { isParent: boolean };
}

export const confirmationsOf = (rows: readonly TripConfirmRow[]): Confirmation[] =>
  groupDataByKey({ arr: [...rows], key: 'employeeId' }).arr.map((row) => {
    // An employee may have entered the same trip twice. Then only the server's id differs, whatever its name.
    const { isParent: _, ...trip } = row;
    return { key: JSON.stringify(trip), row };
  });
