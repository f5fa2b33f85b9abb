import type { ReactNode } from 'react';
import { useBrowser } from '@/components/browser/useBrowser';
import type { Navigation } from '@/core/navigation/navigation';

/**
 * Opens the link of a message: a web page in the in-app browser, which the screen has to render, anything else as a
 * route. `identify` adds the user's identity to the address of a page that may get it.
 */
export function useLink(
  navigation: Navigation,
  identify: (address: string) => Promise<string>,
): { open: (link: string, title: string | null) => Promise<void>; browser: ReactNode } {
  const { show, browser } = useBrowser();
  const open = async (link: string, pageName: string | null) => {
    if (link.includes('http')) show({ urlPage: await identify(link), pageName });
    else navigation.navigate(link);
  };
  return { open, browser };
}
