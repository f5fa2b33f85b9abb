import { type ReactNode, useState } from 'react';
import { AppModal } from '@/components/modal/AppModal';
import { useUnsaved } from '@/core/view/unsaved';
import { WebViewUI } from './WebViewUI';

interface Page {
  urlPage: string;
  pageName?: string | null;
}

/** The in-app browser above a screen. `show` opens a page, and the screen has to render `browser`. */
export function useBrowser(): { show: (page: Page) => void; browser: ReactNode } {
  const [page, setPage] = useState<Page>();
  const [visible, setVisible] = useState(false);
  // The user may have filled in half of a form in the page.
  useUnsaved(visible);
  const show = (next: Page) => {
    setPage(next);
    setVisible(true);
  };
  const hide = () => setVisible(false);
  const browser = (
    <AppModal visible={visible} isLocked onClose={hide}>
      {page && <WebViewUI {...page} onClose={hide} />}
    </AppModal>
  );
  return { show, browser };
}
