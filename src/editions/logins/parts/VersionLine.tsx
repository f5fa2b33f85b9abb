import { AppText } from '@/core/view/AppText';
import { device } from '@/platform/device';
import { font } from '@/Themes/tokens';

interface Props {
  title?: string;
  color?: string;
}

export const VersionLine = ({ title = 'Version:', color }: Props) => (
  <AppText style={[{ fontSize: font.small, textAlign: 'center' }, !!color && { color }]}>
    {title} {device.version}
  </AppText>
);
