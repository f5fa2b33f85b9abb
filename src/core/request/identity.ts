import { AppNameBuild, TRAINEEKEY } from '@/editions/config';
import { encodeBase64 } from '@/platform/base64';
import { device } from '@/platform/device';
import { type Employee, GetEmployeeInfo, Token } from '../session/record';
import { cleanURL } from './addresses';
import { isOwnAddress } from './hosts';

/** The data that a page can get about the user: the stored employee, the phone and the session token as received. */
export interface PageUser {
  employee: Partial<Employee>;
  deviceId: string;
  token: string;
}

/** What a page gets about the user, and how that is added to its address. */
export interface Payload {
  /** The text between the address and the record; "?…" becomes "&…" when the address has a query already. */
  joiner: '' | '?appShare=' | '&appShare=' | '&appshare=' | '&data=';
  /** The pages rely on the order of the members. One that is undefined is left out, null is sent. */
  record: (user: PageUser) => object;
}

/** The address with the payload as Base64 of its JSON text. Addresses that are not ours stay as they are. */
export async function addressWithIdentity(address: string, { joiner, record }: Payload): Promise<string> {
  const page = cleanURL(address);
  if (!page || !isOwnAddress(page)) return page ?? address;
  const user = { employee: await GetEmployeeInfo(), deviceId: await device.uniqueId(), token: await Token() };
  const join = page.includes('?') ? joiner.replace('?', '&') : joiner;
  return page + join + encodeBase64(JSON.stringify(record(user)));
}

/** The fields that every identity begins with. */
export const personOf = ({ employee }: PageUser) => ({
  employeeId: employee.employeeId,
  employeeName: employee.employeeName,
  accountId: employee.accountId,
  typeId: employee.typeId,
  loginName: employee.loginName,
  mobile: employee.mobile,
});

/** For web pages of the menus; those of a store's menu get the store, too. */
export const menuPage = (menuId: number, shopId?: number): Payload => ({
  joiner: '',
  record: (user) => ({
    ...personOf(user),
    menuId,
    deviceId: user.deviceId,
    AppId: AppNameBuild,
    shopId,
    token: user.token,
  }),
});

/** The identity without a menu, for links that reach the user in messages. */
export const messagePage = (joiner: Payload['joiner']): Payload => ({
  joiner,
  record: (user) => ({
    ...personOf(user),
    deviceId: user.deviceId,
    AppId: AppNameBuild,
    token: `Bearer ${user.token}`,
  }),
});

/** For training pages, as the edition menus open them. */
export const trainingPage: Payload = {
  joiner: '',
  record: ({ employee, deviceId }) => ({
    AccountId: employee.accountId,
    CoachingID: 0,
    DeviceID: deviceId,
    EmployeeId: employee.employeeId,
    LoginID: TRAINEEKEY,
    LoginIDForRP: '',
    ShopId: 0,
  }),
};

/** Like `trainingPage`, with fewer members: for the main menu, the stores' menus and push links. */
export const shortTrainingPage: Payload = {
  joiner: '',
  record: ({ employee, deviceId }) => ({
    LoginID: TRAINEEKEY,
    AccountId: employee.accountId,
    EmployeeId: employee.employeeId,
    DeviceID: deviceId,
  }),
};
