import { useEffect, useEffectEvent, useState } from 'react';
import { Carousel } from '@/components/carousel/Carousel';
import { FormScroll } from '@/components/form/FormScroll';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { DayCard } from './DayCard';
import { dayCards, type ShareInfoRow } from './dayTexts';

/** The day of each store on a card, to be passed on as a text or a picture. */
export function ShareReportInfo({ navigation }: ScreenProps) {
  const { cards, load } = useCards();
  return (
    <Page>
      <HeaderCustom title="Chia sẻ thông tin" leftFunc={() => navigation.goBack()} />
      <LoadingView isLoading={cards === undefined} />
      {cards !== undefined && !cards?.length && <NoRows text="Không có dữ liệu" isKnown={!!cards} onRetry={load} />}
      {!!cards?.length && (
        <FormScroll>
          <Carousel
            count={cards.length}
            share={0.9}
            renderPage={(index) => cards[index] && <DayCard row={cards[index]} />}
          />
        </FormScroll>
      )}
    </Page>
  );
}

/** The cards; nothing while they load, null when they did not come. */
function useCards() {
  const [cards, setCards] = useState<ShareInfoRow[] | null>();
  const load = async () => {
    setCards(undefined);
    setCards((await dayCards()) ?? null);
  };
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);
  return { cards, load };
}
