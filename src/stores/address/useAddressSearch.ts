/*
 * Holds the text of an address field and looks up matching places when `search` is called. A
 * shared counter orders the searches: each takes the next number, waits for the pause, asks the
 * server and goes on only while its number is the latest. A newer search or a choice thus silences
 * older ones.
 */
import { useRef, useState } from 'react';
import { alertNotify } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { WARNING_CONNECT_SERVER } from '@/editions/config';
import { DataLocationFromAddress } from '@/storage/attendance/places';

export interface Found {
  address: string;
  /** "latitude,longitude". */
  position: string;
}

const pause = 500;
export const notFound = 'Không tìm thấy địa chỉ, vui lòng kiểm tra lại thông tin và tìm kiếm lại';

/** The text of an address field, and the places that match it. When `reload` changes, the text is reset to `first`. */
export function useAddressSearch(first: string, reload: unknown) {
  const [shown, setShown] = useState({ text: first, reload });
  // Set during rendering, so React renders again at once with the first text. `Object.is` treats
  // NaN as equal to itself, which prevents an endless loop.
  if (!Object.is(shown.reload, reload)) setShown({ text: first, reload });
  const [found, setFound] = useState<Found[]>([]);
  const searches = useRef(0);
  const [isSearching, setIsSearching] = useState(false);

  const setText = (text: string) => setShown({ text, reload });
  const search = async () => {
    // Counted even for a short text, which thereby stops a search still running.
    const own = ++searches.current;
    const isLong = shown.text.length > 5;
    setIsSearching(isLong);
    if (!isLong) return setFound([]);
    await new Promise((later) => setTimeout(later, pause));
    if (own !== searches.current) return;
    let isAnswered = false;
    await DataLocationFromAddress(shown.text, (places) => {
      isAnswered = true;
      if (own !== searches.current) return;
      if (!places.length) return alertNotify(notFound);
      setFound(
        places.flatMap(({ formatted_address: address, geometry }) => {
          // A place without an address or a location is left out; 10.77 and 106.7 become
          // "10.77,106.7".
          const at = geometry?.location;
          return address && at ? [{ address, position: `${at.lat},${at.lng}` }] : [];
        }),
      );
    });
    if (own !== searches.current) return;
    setIsSearching(false);
    if (!isAnswered) ToastError(WARNING_CONNECT_SERVER);
  };
  return {
    text: shown.text,
    setText,
    found,
    search,
    isSearching,
    choose: ({ address }: Found) => {
      // A search that is still running belongs to the old text.
      searches.current++;
      // The stopped search returns before it would turn this off.
      setIsSearching(false);
      setText(address);
      setFound([]);
    },
  };
}
