import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FieldHead } from '@/components/form/FieldHead';
import { Spinner } from '@/components/loading/Spinner';
import { Button } from '@/components/view/Button';
import { dataOf } from '@/core/request/dataOf';
import { useColors } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { GetDataAllRegion } from '@/storage/stores/storeRequests';
import { space } from '@/Themes/tokens';
import { RegionSelected } from './RegionSelected';
import {
  chosen,
  filledUp,
  type Level,
  type Place,
  type Region,
  type RegionResult,
  selectionFrom,
  treeIn,
} from './regions';

interface Props<Filter> {
  titleName?: string | null;
  isRequire?: boolean;
  /** Passed to `actionResult` with every value. */
  typeFilter?: Filter;
  /** Called at every choice. */
  actionResult: (value: RegionResult, typeFilter: Filter) => unknown;
  /** The place that is chosen when the field opens. */
  regionId?: number | null;
  /** The codes of the chosen place, used if there is no `regionId`. */
  place?: Place;
  /** Whether the region may be changed. */
  editableProvince?: boolean;
  /** Whether the province may be changed. */
  editableArea?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A place in the server's administrative tree, from the region down to the ward. */
export function RegionMain<Filter = undefined>(props: Props<Filter>) {
  const { regionId, place, editableProvince, editableArea } = props;
  const { accent, info, red, success, yellow } = useColors();
  const { data, isLoading, hasFailed, reload, change } = useLoaded(async () => {
    const tree = treeIn(await dataOf(GetDataAllRegion));
    return tree && { tree, selection: selectionFrom(tree, regionId, place) };
  });
  const choose = (row: Region, level: Level) => {
    if (!data) return;
    const selection = chosen(data.tree, data.selection, row, level);
    change(({ tree }) => ({ tree, selection: level === 'TOWN' ? filledUp(tree, selection) : selection }));
    props.actionResult(selection.value, props.typeFilter as Filter);
  };
  const row = (level: Level, itemColor: string, editable?: boolean) => {
    if (!data) return;
    const { tree, selection } = data;
    const { rows, name, hint } = levels[level];
    return (
      <RegionSelected
        typeItem={level}
        dataItems={selection.shown[level]}
        defaultValue={selection.value[name]}
        itemColor={itemColor}
        isFilter={tree[rows].length > 5}
        placeholder={hint}
        editable={editable}
        onItemChoose={choose}
      />
    );
  };
  return (
    <View style={[styles.field, props.containerStyle]}>
      <FieldHead title={props.titleName} icon="location-arrow" isRequire={props.isRequire}>
        {isLoading && <Spinner size={16} width={2} color={accent} />}
      </FieldHead>
      {hasFailed && <Button kind="quiet" icon="redo" title="Tải lại khu vực" onPress={reload} />}
      {row('REGION', info, editableProvince)}
      {row('PROVINCE', red, editableArea)}
      {!!data?.selection.shown.DISTRICT.length && row('DISTRICT', success)}
      {!!data?.selection.shown.TOWN.length && row('TOWN', yellow)}
    </View>
  );
}

const levels = {
  REGION: { rows: 'table', name: 'regionName', hint: 'Tìm kiếm' },
  PROVINCE: { rows: 'table1', name: 'provinceName', hint: 'Tìm kiếm Tỉnh/Thành phố' },
  DISTRICT: { rows: 'table2', name: 'districtName', hint: 'Tìm kiếm Quận/Huyện' },
  TOWN: { rows: 'table3', name: 'townName', hint: 'Tìm kiếm Phường/Xã' },
} as const;

const styles = StyleSheet.create({ field: { gap: space.s } });
