import { useEffect, useEffectEvent, useState } from 'react';
import { emit } from '@/core/events/events';
import { useForeground } from '@/core/events/hooks';
import { MessageAction, MessageAction2, MessageInfo } from '@/core/overlay/dialogs';
import { checkPermission } from '@/platform/permissions';
import { distanceRule } from './distanceRule';
import { mayLocate } from './locationAccess';
import type { CameraParams } from './modes';
import { nowhere, searchPlace } from './searchPlace';

export const MOCKED =
  'Chú ý, Bạn đang sử dụng phần mềm tìm cách thay đổi vị trí của bạn, điều này là không được phép trong việc chấm công.';

/** Determines the phone's position when the camera opens. `leave` closes the camera. */
export function usePlace(params: CameraParams, leave: () => void) {
  const [place, setPlace] = useState(nowhere);
  const [rule] = useState(() => distanceRule(params));
  const [search] = useState(() =>
    searchPlace(rule, {
      onPlace: setPlace,
      onMocked: () => {
        MessageInfo(MOCKED);
        leave();
      },
      onFar: ({ limit, status }, accept) => {
        const far = `Hệ thống ghi nhận vị trí bạn chấm công đang cách cửa hàng hơn ${limit}m`;
        const correct = () => {
          leave();
          offerMap();
        };
        if (status === 1) {
          const question = `${far}, bạn muốn tiếp tục chấm công hay lấy lại vị trí ?`;
          MessageAction2(question, accept, correct, 'Lấy lại vị trí', 'Chấm công');
        } else {
          MessageAction2(`${far}, bạn muốn lấy lại vị trí ?`, correct, leave, 'Không', 'Lấy lại vị trí');
        }
      },
    }),
  );

  const locate = async () => {
    if (await mayLocate().catch((error) => console.log(`location: ${error}`))) search.start();
    else setPlace((known) => ({ ...known, isLate: true }));
  };
  const begin = useEffectEvent(locate);
  useEffect(() => {
    void begin();
    return search.stop;
  }, [search]);
  /**
   * The user may have been in the phone's settings. Nothing is asked here: the end of a question counts as a return as
   * well, so it would be asked again and again.
   */
  const lookAgain = async () => {
    if (!place.fix && (await checkPermission('location')) === 'granted') search.start(true);
  };
  useForeground(() => void lookAgain());

  return { place, rule, locate };
}

/** Offers the map of the store, because the store's own position may be wrong. */
const offerMap = () =>
  MessageAction(
    'Chọn Đi đến để tới chi tiết cửa hàng, chọn Bản đồ -> Bấm vào biểu tượng góc phải bản đồ để kiểm tra/lấy lại vị trí hiện tại',
    () => {
      emit('GO_SHOP_MAP');
      emit('GO_OVERVIEW');
    },
    'Không',
    'Đi đến',
  );
