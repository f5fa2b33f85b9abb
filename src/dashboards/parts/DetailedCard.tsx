import { type ComponentProps, type ReactNode, useState } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { AppModal } from '@/components/modal/AppModal';
import { TitledCard } from './TitledCard';

interface Props extends Omit<ComponentProps<typeof TitledCard>, 'title' | 'onPress'> {
  title: string | null;
  details: ReactNode;
}

/** A press shows what is behind the figures in the whole window, until its own button closes it. */
export function DetailedCard({ details, ...card }: Props) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <TitledCard {...card} onPress={() => setOpen(true)} />
      <AppModal visible={isOpen} onClose={close}>
        <HeaderCustom title={card.title} iconLeft="times" leftFunc={close} />
        {details}
      </AppModal>
    </>
  );
}
