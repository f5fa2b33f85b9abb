import { useRef, useState } from 'react';
import { alertNotify } from '@/core/overlay/dialogs';
import { DataLocationFromAddress } from '@/storage/attendance/places';

export interface Found {
  address: string;
  /** "latitude,longitude". */
  position: string;
}

const pause = 500;
export const notFound = 'Không tìm thấy địa chỉ, vui lòng kiểm tra lại thông tin và tìm kiếm lại';

/** What stands in an address field, and the places that fit it. Another `reload` begins again with the first text. */
export function useAddressSearch(first: string, reload: unknown) {
  const [shown, setShown] = useState({ text: first, reload });
  if (!Object.is(shown.reload, reload)) setShown({ text: first, reload });
  const [found, setFound] = useState<Found[]>([]);
  const searches = useRef(0);

  const setText = (text: string) => setShown({ text, reload });
  const search = async () => {
    const own = ++searches.current;
    if (shown.text.length <= 5) return setFound([]);
    await new Promise((later) => setTimeout(later, pause));
    if (own !== searches.current) return;
    await DataLocationFromAddress(shown.text, (places) => {
      if (own !== searches.current) return;
      if (!places.length) return alertNotify(notFound);
      setFound(
        places.flatMap(({ formatted_address: address, geometry }) => {
          const at = geometry?.location;
          return address && at ? [{ address, position: `${at.lat},${at.lng}` }] : [];
        }),
      );
    });
  };
  return {
    text: shown.text,
    setText,
    found,
    search,
    choose: ({ address }: Found) => {
      // What is still looked for belongs to the old text.
      searches.current++;
      setText(address);
      setFound([]);
    },
  };
}
