import type { ScrollViewProps } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';

/** What a list scrolls in. The phone's keyboard covers the lower rows: the field that is typed in moves above it. */
export const Scroller = (props: ScrollViewProps) => <FormScroll disableScrollOnKeyboardHide {...props} />;
