import { ToastAndroid } from 'react-native';

export const shortToast = (text: string) => ToastAndroid.show(text, ToastAndroid.SHORT);
