import type { Ref } from 'react';
import type { TextInputInstance } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';

interface Props {
  title: string;
  masked: boolean;
  onMask: () => void;
  onChange: (text: string) => void;
  ref?: Ref<TextInputInstance>;
  /** The return key calls `onNext`, or `onDone` in the last field. */
  onNext?: () => void;
  onDone?: () => void;
}

export const PasswordField = ({ title, masked, onMask, onChange, ref, onNext, onDone }: Props) => (
  <FormGroup
    editable
    isFocusable
    title={title}
    isSecure={masked}
    // Otherwise Android's keyboard begins the password with a capital letter, which the user can't see.
    autoCapitalize="none"
    useClearAndroid={false}
    iconRight={masked ? 'eye-slash' : 'eye'}
    rightFunc={onMask}
    handleChangeForm={onChange}
    inputRefFull={ref}
    returnKeyType={onNext ? 'next' : 'done'}
    blurOnSubmit={!onNext}
    onSubmitEditing={onNext ?? onDone}
  />
);
