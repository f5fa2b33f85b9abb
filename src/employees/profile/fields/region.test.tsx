import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { showSheet } from '@/components/sheets/sheets';
import { configureStore } from '@/core/state/store';
import type { ProfileRecord } from '@/storage/employee/EmployeeAPI';
import { type GroupForm, ProfileForm } from '../useGroupForm';
import { RegionChoose } from './region';

jest.mock('@/components/sheets/sheets', () => ({ registerSheet: jest.fn(), showSheet: jest.fn() }));

const provinces = ['Huế', 'Hà Nội', 'Cần Thơ'];
const districts = ['Phú Vang', 'Ba Đình', 'Ninh Kiều'];
const tree = {
  table1: provinces.map((itemName, provinceCode) => ({ itemName, provinceCode: provinceCode + 1 })),
  table2: districts.map((itemName, place) => ({ itemName, provinceCode: place + 1, districtCode: place + 11 })),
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

test.each<[string, ProfileRecord, string, string[]]>([
  ['another place of birth', { ...home, birth: 'Cần Thơ' }, 'birth', [whole, 'birth: Hà Nội']],
  ['the first one', home, 'birth', [whole, 'birth: Hà Nội']],
  ['another than the home', { ...home, birth: 'Huế' }, 'birth', [whole, 'birth: Hà Nội']],
  ['another home', { ...home, birth: 'Cần Thơ' }, 'home', ['home: Hà Nội', 'birth: Cần Thơ']],
  ['another home, where that is all', home, 'home', ['home: Hà Nội']],
])('%s takes no district from elsewhere', async (_, known, changed, shown) => {
  globalThis.fetch = async () => Response.json({ statusId: 200, data: tree });
  jest.mocked(showSheet).mockResolvedValueOnce({ itemName: 'Hà Nội', provinceCode: 2 });
  const places = ['home', 'birth'].slice(0, shown.length);
  await render(
    <Provider store={configureStore()}>
      <Profile known={known} places={places} />
    </Provider>,
  );
  await fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${changed}`) }));
  await act(async () => {});
  expect(screen.getAllByRole('button').map((button) => button.props.accessibilityLabel)).toEqual(shown);
  expect(record.addressDistrict).toBe(changed === 'home' ? null : 'Phú Vang');
});
