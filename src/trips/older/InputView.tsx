import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace, useFault } from '@/components/form/fault';
import { LoadingView } from '@/components/loading/LoadingView';
import { shownNumber, typedNumber } from '@/components/number/rules';
import { Button } from '@/components/view/Button';
import { NoRows } from '@/components/view/NoRows';
import { runChecks } from '@/core/checks/checks';
import { MessageInfo } from '@/core/overlay/dialogs';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { Labelled } from '@/inputs/Labelled';
import { GetListRegions, getWorkingPlanByDate } from '@/storage/trips/trips';
import { space } from '@/Themes/tokens';
import { lengthOf } from '../model/days';
import { AddressField } from './AddressField';
import { ListField, ProvinceField, type RegionItem } from './ChoiceFields';
import { entryChecks } from './checks';
import { Fact } from './Fact';
import { PeriodFields } from './PeriodFields';
import { PlanDay } from './PlanDay';
import { daysOfPlan, mapItemWorkingPlan, type PlanVisitRow } from './plan';
import { isWithinProvince, type Rates } from './rates';
import type { TripRequest } from './request';
import type { ViewProps } from './useRequests';

interface Props extends ViewProps {
  rates: Rates;
}

/** The form of a new request. */
export const InputView = (props: Props) =>
  props.requests.request && <Form {...props} request={props.requests.request} />;

function Form({ request, requests: { edit }, onMap, rates }: Props & { request: TripRequest }) {
  const { employeeName, employeeCode } = useAppState((state) => state.userinfo);
  const { fromDate, toDate, km } = request;
  const { dayValue, nightValue } = lengthOf(request);
  const [fault, showPlace] = useFault();
  const { data: provinces } = useLoaded(GetListRegions<RegionItem>);
  const plan = useLoaded(
    () =>
      getWorkingPlanByDate<PlanVisitRow>(String(fromDate), String(toDate)).catch(
        ({ message }: Error) => void MessageInfo(message),
      ),
    `${fromDate} ${toDate}`,
  );
  const visits = plan.data ?? [];
  const goOn = async () => {
    const workingplan = mapItemWorkingPlan(visits, km);
    if (await runChecks(entryChecks, { request: { ...request, workingplan }, rates }, { showPlace })) {
      edit({ workingplan });
    }
  };
  const fields = { request, onChange: edit };
  return (
    <FaultPlace value={fault}>
      <FormScroll contentContainerStyle={styles.view}>
        <View style={styles.facts}>
          <Fact title="Tên nhân viên" value={employeeName} />
          <Fact title="Mã nhân viên" value={employeeCode} />
        </View>
        <ProvinceField {...fields} provinces={provinces} end="from" />
        <AddressField {...fields} end="from" onMap={onMap} />
        <ProvinceField {...fields} provinces={provinces} end="to" />
        <AddressField {...fields} end="to" onMap={onMap} />
        <PeriodFields days={request} onChange={edit} />
        <View style={styles.facts}>
          <Fact title="Số ngày" value={dayValue} />
          <Fact title="Số đêm" value={nightValue} />
        </View>
        <Labelled name="workingplan" label="Kế hoạch công tác" answer={visits.length}>
          {plan.isLoading && <LoadingView isLoading />}
          {!plan.isLoading && !visits.length && (
            <NoRows
              text="Chưa có lịch làm việc cho khoảng thời gian này."
              isKnown={!plan.hasFailed}
              onRetry={plan.reload}
            />
          )}
          {daysOfPlan(visits).map(([day, stores]) => (
            <PlanDay
              key={day}
              day={day}
              visits={stores}
              km={km[day]}
              onKm={(typed) => edit({ km: { ...km, [day]: typed } })}
            />
          ))}
        </Labelled>
        <ListField {...fields} list="distances" />
        {rates.byProvince && !isWithinProvince(request) && (
          <Labelled label="Chi phí di chuyển dự kiến">
            <FormGroup
              name="supportKM"
              label="Chi phí di chuyển dự kiến"
              editable
              keyboardType="numeric"
              value={shownNumber(request.supportKM)}
              handleChangeForm={(text) => edit({ supportKM: typedNumber(text) })}
            />
          </Labelled>
        )}
        {rates.byProvince && <ListField {...fields} list="rooms" />}
        <Button title="Tiếp tục" disabled={plan.isLoading} onPress={goOn} />
      </FormScroll>
    </FaultPlace>
  );
}

const styles = StyleSheet.create({
  view: { gap: space.l, padding: space.l, paddingTop: 0 },
  facts: { gap: space.xs },
});
