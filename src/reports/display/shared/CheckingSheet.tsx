import { StyleSheet, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { surveyAnimation } from '@/components/animation/animations';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { dayjs } from '@/core/format/dates';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';

/** Why a report can't be opened now: another user is working on it. */
export interface Obstacle {
  titleStatus: string | null;
  /** When the other user began. */
  beginTime: string | null;
}

function CheckingSheet({ payload: { titleStatus, beginTime }, close }: SheetProps<Obstacle>) {
  return (
    <View style={styles.sheet}>
      <Animation source={surveyAnimation} loop={false} style={styles.picture} />
      <AppText style={styles.text}>
        {`${titleStatus ?? ''}\n(Bắt đầu làm ${dayjs(beginTime ?? undefined).fromNow()})`}
      </AppText>
      <Button title="Đồng ý" onPress={() => close()} />
    </View>
  );
}

export const showObstacle = registerSheet('checkingdisplay', CheckingSheet, { locked: true });

const styles = StyleSheet.create({
  sheet: { gap: space.l, paddingHorizontal: space.l, paddingBottom: space.l },
  picture: { width: 140, height: 140, alignSelf: 'center' },
  text: { textAlign: 'center' },
});
