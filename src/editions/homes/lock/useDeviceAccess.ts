import { useEffect, useEffectEvent, useState } from 'react';
import { useForeground } from '@/core/events/hooks';
import { listIn } from '@/core/format/read';
import { statusOf, textOf } from '@/core/request/reply';
import type { Employee } from '@/core/session/record';
import { device } from '@/platform/device';
import { type DeviceAccess, EmployeeAPI } from '@/storage/employee/EmployeeAPI';

/** How long the reply to a request is shown, in milliseconds. */
const shown = 10_000;

/**
 * Whether the server lets the employee work on this phone. Asked after a start or sign-in, and at each return to the
 * application.
 */
export function useDeviceAccess(userinfo: Partial<Employee>) {
  const [deviceCode, setDeviceCode] = useState('');
  const [access, setAccess] = useState<Partial<DeviceAccess>>();
  const [answer, setAnswer] = useState('');

  const check = async () => {
    if (!userinfo.employeeId) return;
    const code = await device.uniqueId();
    setDeviceCode(code);
    await EmployeeAPI.UserAccess(code, (reply) => {
      const [found] = listIn<DeviceAccess>(reply.data) ?? [];
      if (found && statusOf(reply) === 200) setAccess(found);
    });
  };
  const start = useEffectEvent(check);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another record may be another account
  useEffect(() => void start(), [userinfo]);
  useForeground(check);

  const register = () =>
    EmployeeAPI.RegistryDevice(deviceCode, (reply) => {
      setAnswer(textOf(reply));
      setTimeout(() => setAnswer(''), shown);
    });

  return {
    deviceCode,
    // Not `Number`, for which null is 0 as well.
    isLocked: String(access?.access) === '0',
    message: textOf({ messager: access?.message }),
    answer,
    register,
    unlock: () => setAccess(undefined),
  };
}
