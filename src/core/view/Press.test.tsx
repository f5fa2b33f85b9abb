import { render, screen } from '@testing-library/react-native';
import { act, useState } from 'react';
import { TextInput } from 'react-native';
import { Press } from './Press';

function Form({ send }: { send: (text: string) => void }) {
  const [text, setText] = useState('');
  return (
    <>
      <TextInput aria-label="Ghi chú" value={text} onChangeText={setText} />
      <Press aria-label="Gửi" disabled={text === 'Đã gửi'} onPress={() => send(text)} />
    </>
  );
}

test.each([
  ['knows a letter that was typed right before it', 'Xong', [['Xong']]],
  ['does nothing if the button was disabled right before it', 'Đã gửi', []],
])('a press %s, even if a busy phone delivers both together', async (_, typed, sent) => {
  const send = jest.fn();
  await render(<Form send={send} />);
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(screen.getByLabelText('Ghi chú') as never);
  const { onClick } = screen.getByLabelText('Gửi').props;
  // Like a phone, React's own `act` renders once after both.
  act(() => {
    screen.getByLabelText('Ghi chú').props.onChangeText(typed);
    onClick({});
  });
  await Promise.resolve();
  expect(send.mock.calls).toEqual(sent);
});
