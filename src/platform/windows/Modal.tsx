/** The phone hands its back button to the window in front. */
export { Modal } from 'react-native';
