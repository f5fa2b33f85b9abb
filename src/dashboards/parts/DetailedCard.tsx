/*
 * Joins a card with a window that it opens: the press sets `isOpen`, and `close` serves both the
 * header's button and the window itself.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { AppModal } from '@/components/modal/AppModal';
import { TitledCard } from './TitledCard';

/**
 * `onPress` is left out because the card needs it for opening. The title is shared with the
 * window's header.
 */
interface Props extends Omit<ComponentProps<typeof TitledCard>, 'title' | 'onPress'> {
  title: string | null;
  details: ReactNode;
}

/** A card that opens `details` in a full-screen window when it is pressed. */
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
