import { type ComponentProps, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { useFaultMark } from '@/components/form/fault';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { space, touch } from '@/Themes/tokens';
import { PhotoStrip } from '../grid/PhotoStrip';
import type { Evidence } from './useEvidence';

interface Props extends Pick<ComponentProps<typeof PhotoStrip>, 'photos' | 'columns' | 'name'> {
  title: string;
  /** The actions on the photos. By default, photos can only be viewed. */
  evidence?: Evidence;
  /** 'tile': new photos are added by a tile before the others. By default, a button beside the title does that. */
  camera?: 'tile';
}

/** The photos that prove a record, under their title; a long press begins to pick some for removal. */
export function EvidenceStrip({ title, photos, columns, name, evidence, camera }: Props) {
  const { accent, danger } = useColors();
  const onAdd = camera && evidence?.add;
  const heading = useRef<ViewInstance>(null);
  const fault = useFaultMark(camera ? undefined : name, heading);
  const add = () => {
    fault.end();
    evidence?.add();
  };
  return (
    <View>
      <View ref={heading} style={[fault.edge, styles.heading]}>
        <AppText role="heading" style={styles.title}>
          {title}
        </AppText>
        {evidence?.selection.isOn ? (
          <ButtonAction iconName="trash" iconSize={20} iconColor={danger} onPress={evidence.remove} />
        ) : (
          evidence && !camera && <ButtonAction iconName="camera" iconSize={20} iconColor={accent} onPress={add} />
        )}
      </View>
      {(photos.length > 0 || onAdd) && (
        <PhotoStrip
          photos={photos}
          columns={columns}
          name={name}
          onAdd={onAdd}
          selection={evidence?.selection}
          onLongPress={evidence?.pick}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    minHeight: touch + space.s,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space.l,
    // The heading may be as wide as the window, where an outline around it would be cut off.
    outlineOffset: -2,
  },
  title: { flex: 1, fontWeight: '600' },
});
