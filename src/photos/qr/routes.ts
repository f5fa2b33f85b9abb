import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  qrcode: needing(['onSuccess', 'isSendEvent'], () => require('./QRCodeScan').QRCodeScan),
};
