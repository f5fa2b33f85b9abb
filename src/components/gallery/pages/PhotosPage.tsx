import { useState } from 'react';
import { View } from 'react-native';
import { Card } from '@/components/view/Card';
import { useAppState } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { CameraAction } from '@/photos/buttons/CameraAction';
import { HeaderAction } from '@/photos/buttons/HeaderAction';
import { EvidenceStrip } from '@/photos/evidence/EvidenceStrip';
import { useEvidence } from '@/photos/evidence/useEvidence';
import { newPhoto } from '@/storage/photos/newPhoto';
import { space } from '@/Themes/tokens';
import { Example, Examples } from '../Examples';

const row = { flexDirection: 'row', alignItems: 'center', gap: space.m } as const;

export function PhotosPage() {
  const [notes, setNotes] = useState(0);
  const proof = useProof('Bằng chứng', { deletableFrom: 2 });
  const invoice = useProof('Hoá đơn', { closesAfterCamera: true });
  return (
    <Examples>
      <Example title="HeaderAction">
        <Card style={row}>
          <HeaderAction item={{}} keyGroup="TV" keyValue={1} keyName="UA55AU7002" />
          <AppText style={{ flex: 1 }}>1. Tivi 55 inch UA55AU7002</AppText>
        </Card>
        <Card style={row}>
          <AppText style={{ flex: 1 }}>{`Tivi${notes ? ` (ghi chú ${notes})` : ''}`}</AppText>
          <HeaderAction
            item={notes}
            keyGroup="TV"
            keyValue="LED"
            keyName="Tivi LED"
            isNote
            handlerNote={(count) => setNotes(count + 1)}
          />
        </Card>
      </Example>
      <Example title="CameraAction">
        <Card style={row}>
          <AppText style={{ flex: 1 }}>Tủ lạnh 300 lít RT29K5532</AppText>
          <CameraAction enable keyGroup="REF" keyValue={2} keyName="RT29K5532" />
        </Card>
        <Card style={row}>
          <AppText style={{ flex: 1 }}>Tủ lạnh còn hàng</AppText>
          <CameraAction keyGroup="REF" keyValue={3} keyName="RT20" />
        </Card>
      </Example>
      <Example title="EvidenceStrip">
        <View style={{ marginHorizontal: -space.l, gap: space.l }}>
          <EvidenceStrip title="Bằng chứng" columns={5} photos={proof.photos} evidence={proof} camera="tile" />
          <EvidenceStrip title="Hoá đơn" columns={4} photos={invoice.photos} evidence={invoice} />
          <EvidenceStrip title="Chỉ để xem" columns={5} photos={proof.photos} />
        </View>
      </Example>
    </Examples>
  );
}

function useProof(photoDesc: string, plan: Partial<Parameters<typeof useEvidence>[0]>) {
  const shop = useAppState((state) => state.shopinfo) ?? {};
  const { shopId, auditDate: day } = shop;
  return useEvidence({
    filter: { shopId, photoType: photoDesc },
    newPhoto: () => newPhoto({ shop, day, reportId: 0, photoType: photoDesc, photoDesc }),
    ...plan,
  });
}
