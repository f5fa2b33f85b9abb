import type { ComponentProps } from 'react';
import { Button } from '@/components/view/Button';

/** Opens something to read. It is aligned with the fields of the form. */
export const LinkButton = (props: Pick<ComponentProps<typeof Button>, 'icon' | 'title' | 'onPress'>) => (
  <Button kind="plain" {...props} style={{ alignSelf: 'flex-start', paddingHorizontal: 0 }} />
);
