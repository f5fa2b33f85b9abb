import { setStringAsync } from 'expo-clipboard';
import { Linking } from 'react-native';

/** Fails when no application can open the address. */
export const openAddress = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};

export const call = (phone: string) => openAddress(`tel:${phone.replaceAll(/[^\d+]/g, '')}`);

export async function copyText(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error('Điện thoại không sao chép được');
}
