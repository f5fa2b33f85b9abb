import { useEffect, useState } from 'react';
import type { Position } from '@/platform/location/types';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';

/** The address of a position; "" until it is known. */
export function useAddress(position: Position | undefined): string {
  const [address, setAddress] = useState('');
  useEffect(() => {
    if (!position) return;
    let latest = true;
    const { latitude, longitude } = position;
    void AttendantAPI.GetAddressbyGeo(`${latitude},${longitude}`).then((found) => latest && setAddress(found));
    return () => {
      latest = false;
    };
  }, [position]);
  return address;
}
