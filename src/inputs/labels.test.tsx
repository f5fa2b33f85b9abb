import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Bars } from '@/components/charts/Bars';
import { FormGroup } from '@/components/form/FormGroup';
import { Toggle } from '@/components/form/Toggle';
import { NumberField } from '@/components/number/NumberField';
import { configureStore } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { Labelled } from './Labelled';

const name = 65 as unknown as string;

test.each([
  ['a button', <Press key="" aria-label={name} />],
  ['a text field', <FormGroup key="" placeholder={name} />],
  ['a number field', <NumberField key="" placeholder={name} value={null} onChange={() => undefined} />],
  ['a bar of a chart', <Bars key="" labels={[name]} bars={[]} noteColor="red" />],
  ['a switch', <Toggle key="" label={name} on />],
  [
    'a group',
    <Labelled key="" label={name}>
      {null}
    </Labelled>,
  ],
])('a name that is a number reaches the phone as a text: %s', async (_, element) => {
  await render(<Provider store={configureStore()}>{element}</Provider>);
  const drawn = JSON.stringify(screen.toJSON());
  expect(drawn).toContain('"65"');
  expect(drawn).not.toMatch(/(abel|placeholder)":65/);
});
