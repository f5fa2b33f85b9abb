/** Needs no change on a phone, which sends the back button to the window in front. */
export { Modal } from 'react-native';
