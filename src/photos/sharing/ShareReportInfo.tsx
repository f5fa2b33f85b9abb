import { Carousel } from '@/components/carousel/Carousel';
import { FormScroll } from '@/components/form/FormScroll';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useLoaded } from '@/core/view/useLoaded';
import { DayCard } from './DayCard';
import { dayCards } from './dayTexts';

/** The day of each store on a card, to be passed on as a text or a picture. */
export function ShareReportInfo({ navigation }: ScreenProps) {
  const { data: cards, isLoading, reload } = useLoaded(dayCards);
  return (
    <Page>
      <HeaderCustom title="Chia sẻ thông tin" leftFunc={() => navigation.goBack()} />
      <LoadingView isLoading={isLoading} />
      {!isLoading && !cards?.length && <NoRows text="Không có dữ liệu" isKnown={!!cards} onRetry={reload} />}
      {!!cards?.length && (
        <FormScroll>
          {cards.length > 1 ? (
            <Carousel
              count={cards.length}
              share={0.9}
              renderPage={(index) => cards[index] && <DayCard row={cards[index]} />}
            />
          ) : (
            // Inside a carousel with one page, an iPhone would leave the lower fields under the keyboard.
            cards[0] && <DayCard row={cards[0]} />
          )}
        </FormScroll>
      )}
    </Page>
  );
}
