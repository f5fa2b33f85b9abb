import { useEffect, useState } from 'react';
import { checkNetwork } from '@/core/network/network';
import type { Position } from '@/platform/location/types';
import { onNetworkChange } from '@/platform/network';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import { unknownPlace } from '@/storage/attendance/places';

/** The address of a position; "" until it is known. It is looked up again when the network comes back. */
export function useAddress(position: Position | undefined): string {
  const [address, setAddress] = useState('');
  useEffect(() => {
    if (!position) return;
    let latest = true;
    const { latitude, longitude } = position;
    const ask = async () => {
      const isOnline = await checkNetwork();
      const found = isOnline ? await AttendantAPI.GetAddressbyGeo(`${latitude},${longitude}`) : unknownPlace;
      if (latest) setAddress(found);
    };
    void ask();
    const stop = onNetworkChange(({ connected }) => connected && ask());
    return () => {
      latest = false;
      stop();
    };
  }, [position]);
  return address;
}
