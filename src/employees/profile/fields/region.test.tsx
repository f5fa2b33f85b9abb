import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { alertError } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { configureStore } from '@/core/state/store';
import type { ProfileRecord } from '@/storage/employee/EmployeeAPI';
import { type GroupForm, ProfileForm } from '../useGroupForm';
import { RegionChoose } from './region';

jest.mock('@/components/sheets/sheets', () => ({ registerSheet: () => () => mockOpen() }));
jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

const mockOpen = jest.fn();
const provinces = ['Huế', 'Hà Nội', 'Cần Thơ'];
const districts = ['Phú Vang', 'Ba Đình', 'Ninh Kiều'];
const tree = {
  table1: provinces.map((itemName, provinceCode) => ({ itemName, provinceCode: provinceCode + 1 })),
  table2: districts.map((itemName, index) => ({ itemName, provinceCode: index + 1, districtCode: index + 11 })),
};

let record: ProfileRecord;

function Profile({ known, places }: { known: ProfileRecord; places: string[] }) {
  const [values, setValues] = useState(known);
  record = values;
  const edit = (changes: ProfileRecord) => setValues((now) => ({ ...now, ...changes }));
  return (
    <ProfileForm value={{ record: values, places, isOpen: true, edit } as unknown as GroupForm}>
      {places.map((name) => (
        <RegionChoose key={name} field={{ Ref_Code: name, ItemName: name }} />
      ))}
    </ProfileForm>
  );
}

const home = { home: 'Huế', addressDistrict: 'Phú Vang', addressTown: 'Phú Đa' };
const whole = 'home: Phú Đa, Phú Vang, Huế';

const open = (known: ProfileRecord, places: string[]) =>
  render(
    <Provider store={configureStore()}>
      <Profile known={known} places={places} />
    </Provider>,
  );
const press = async (name: string) => {
  await fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${name}`) }));
  await act(async () => {});
};
const labels = () => screen.getAllByRole('button').map((button) => button.props.accessibilityLabel);

test('without the regions, the home is shown with its district while no other place is known', async () => {
  globalThis.fetch = () => Promise.reject(new Error('offline'));
  await open(home, ['home', 'birth']);
  expect(labels()).toEqual([whole, 'birth: --Chọn--']);
});

// Must run before the tests that load the regions, because these are loaded only once.
test('the regions are loaded again after a failure, which is reported only when the user chooses a place', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  globalThis.fetch = () => Promise.reject(new Error('offline'));
  await open({ ...home, birth: 'Cần Thơ' }, ['home', 'birth']);
  const told = () => [alertError, ToastError].flatMap((tell) => jest.mocked(tell).mock.calls).length;
  expect(told()).toBe(0);
  await press('home');
  expect(told()).toBe(1);

  globalThis.fetch = async () => Response.json({ statusId: 200, data: tree });
  for (const region of [tree.table1[1], tree.table2[1]]) mockOpen.mockResolvedValueOnce(region);
  await press('home');
  expect(labels()).toEqual(['home: Ba Đình, Hà Nội', 'birth: Cần Thơ']);
});

test.each<[string, ProfileRecord, string, string[]]>([
  ['another place of birth', { ...home, birth: 'Cần Thơ' }, 'birth', [whole, 'birth: Hà Nội']],
  ['the first one', home, 'birth', [whole, 'birth: Hà Nội']],
  ['another than the home', { ...home, birth: 'Huế' }, 'birth', [whole, 'birth: Hà Nội']],
  ['another home', { ...home, birth: 'Cần Thơ' }, 'home', ['home: Hà Nội', 'birth: Cần Thơ']],
  ['another home, where that is all', home, 'home', ['home: Hà Nội']],
])('%s takes no district from elsewhere', async (_, known, changed, shown) => {
  globalThis.fetch = async () => Response.json({ statusId: 200, data: tree });
  mockOpen.mockResolvedValueOnce({ itemName: 'Hà Nội', provinceCode: 2 });
  await open(known, ['home', 'birth'].slice(0, shown.length));
  await press(changed);
  expect(labels()).toEqual(shown);
  expect(record.addressDistrict).toBe(changed === 'home' ? null : 'Phú Vang');
});
