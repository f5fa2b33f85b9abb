import type { ComponentProps } from 'react';
import { Button } from '@/components/view/Button';

/** Leads to something to read, where a field would begin. */
export const LinkButton = (props: Pick<ComponentProps<typeof Button>, 'icon' | 'title' | 'onPress'>) => (
  <Button kind="plain" {...props} style={{ alignSelf: 'flex-start', paddingHorizontal: 0 }} />
);
