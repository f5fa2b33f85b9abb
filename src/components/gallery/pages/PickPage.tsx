import { useState } from 'react';
import { type MonthChoice, monthOf } from '@/components/calendar/monthChoice';
import { chooseMonth } from '@/components/period/MonthSheet';
import { choosePeriod, type Period } from '@/components/period/PeriodSheet';
import { pickOne, pickSeveral } from '@/components/pick/PickSheet';
import { Button } from '@/components/view/Button';
import { Example, Examples } from '../Examples';
import { type SampleStore, stores } from './samples';

const rows = stores(5000);
const fields = { rows, id: 'shopId', name: 'shopName', note: 'shopCode', levels: [{ by: 'province' }] } as const;

export function PickPage() {
  const [month, setMonth] = useState<MonthChoice>(() => monthOf(new Date()));
  const [applied, setApplied] = useState(month);
  const [period, setPeriod] = useState<Period>();
  const [store, setStore] = useState<SampleStore>();
  const [several, setSeveral] = useState<SampleStore[]>([]);

  const askMonth = async () => setApplied((await chooseMonth(month, setMonth)) ?? applied);
  const askPeriod = async () => setPeriod((await choosePeriod(period)) ?? period);
  const askStore = async () => {
    const picked = await pickOne<SampleStore>({ ...fields, title: 'Cửa hàng', chosen: [store?.shopId] });
    setStore(picked ?? store);
  };
  const askSeveral = async () => {
    const chosen = several.map(({ shopId }) => shopId);
    setSeveral((await pickSeveral<SampleStore>({ ...fields, title: 'Cửa hàng', chosen })) ?? several);
  };
  return (
    <Examples>
      <Example title={`chooseMonth: đang xem ${applied.monthname}`}>
        <Button title={`${month.monthname} - ${month.yearname}`} kind="quiet" onPress={() => void askMonth()} />
      </Example>
      <Example title="choosePeriod">
        <Button
          title={period ? `${period.fromDate} – ${period.toDate}` : 'Chọn thời gian'}
          kind="quiet"
          onPress={() => void askPeriod()}
        />
      </Example>
      <Example title="pickOne">
        <Button title={store?.shopName ?? 'Chọn cửa hàng'} kind="quiet" onPress={() => void askStore()} />
      </Example>
      <Example title="pickSeveral">
        <Button title={`Đã chọn ${several.length} cửa hàng`} kind="quiet" onPress={() => void askSeveral()} />
      </Example>
    </Examples>
  );
}
