import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { Carousel } from '@/components/carousel/Carousel';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { EmptyState } from '@/components/view/EmptyState';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { DayCard } from './DayCard';
import { dayCards, type ShareInfoRow } from './dayTexts';

/** The day of each store on a card, to be passed on as a text or a picture. */
export function ShareReportInfo({ navigation }: ScreenProps) {
  const { backgroundContent } = useColors();
  const [cards, setCards] = useState<ShareInfoRow[]>();
  useEffect(() => void dayCards().then(setCards), []);
  return (
    <View style={{ flex: 1, backgroundColor: backgroundContent }}>
      <HeaderCustom title="Chia sẻ thông tin" leftFunc={() => navigation.goBack()} />
      <LoadingView isLoading={!cards} />
      {cards?.length === 0 && <EmptyState text="Không có dữ liệu" />}
      {!!cards?.length && (
        <KeyboardAwareScrollView bottomOffset={space.xl} keyboardShouldPersistTaps="handled">
          <Carousel
            count={cards.length}
            share={0.9}
            renderPage={(index) => cards[index] && <DayCard row={cards[index]} />}
          />
        </KeyboardAwareScrollView>
      )}
    </View>
  );
}
