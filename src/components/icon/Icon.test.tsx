import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { Icon } from './Icon';

test.each([
  ['cloud-upload-alt', 'font-awesome-5'],
  ['searchengin', undefined],
  ['call', 'ionicon'],
  // The server names some icons with the wrong set.
  ['call', 'font-awesome-5'],
  ['chart-bar', 'no-such-set'],
])('the icon "%s" of the set "%s" is found', async (name, type) => {
  const glyph = async (shown: string) => {
    await render(
      <Provider store={configureStore()}>
        <Icon name={shown} type={type} />
      </Provider>,
    );
    const { children } = screen.toJSON() as { children: unknown[] };
    return children[0];
  };
  const unknown = await glyph('no-such-icon');
  expect(await glyph(name)).not.toBe(unknown);
});
