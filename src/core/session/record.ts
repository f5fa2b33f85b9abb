import { keyValue } from '@/platform/keyValue';
import { secrets } from '@/platform/secrets';
import { recordIn } from '../format/read';

/** Name of the session token in the protected storage. */
export const TOKEN_KEY = 'SESSION-TOKEN';

/** The signed-in employee: the login reply. The copy in storage has no token. */
export interface Employee {
  employeeId: number;
  employeeCode: string;
  employeeName: string;
  fisrtName: string;
  accountId: number;
  typeId: number;
  /** Role code, such as "SR", "SUP", "pg" or "leader". */
  groupType: string;
  loginName: string;
  mobile: string;
  address: string;
  photo: string;
  dropCategory: number;
  /** YYYYMMDD: the homes sign the user out on this day. */
  expriedDate: number;
  /** YYYYMMDD: the password must be changed by this day. */
  nextDatePassWord: number;
  menuItem: HomeMenuEntry[];
  token: string | null;
}

export interface HomeMenuEntry {
  OrderBy: number;
  [name: string]: unknown;
}

/** The id of the signed-in employee; null while nobody is signed in. */
export const signedIn = () => keyValue.get('EmployeeId');

/** The session token as received. */
export async function Token(): Promise<string> {
  return (await secrets.get(TOKEN_KEY)) ?? '';
}

/** Saves the token so that it can be read while the phone is locked, too, for example in a pocket. */
export const keepToken = (token: string) => secrets.set(TOKEN_KEY, token, { whileLocked: true });

/** The ready `Authorization` value. */
export async function GetToken(): Promise<string> {
  return `Bearer ${await Token()}`;
}

/** The stored employee; an empty record while nobody is signed in. */
export async function GetEmployeeInfo(): Promise<Partial<Employee>> {
  return recordIn<Employee>(await keyValue.get('Employee')) ?? {};
}
