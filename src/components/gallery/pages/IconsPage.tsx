/*
 * Draws a labelled grid of icons for each icon type. The keys of the table go to Icon as its type
 * and also serve as headings, so a new set needs only a new entry.
 */
import { View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { Example, Examples } from '../Examples';

/**
 * A name must be unique within its type, because it is the React key there. Types may share names.
 */
const names: Record<string, string[]> = {
  'font-awesome-5': ['bars', 'bell', 'cloud-upload-alt', 'save', 'search', 'calendar-alt', 'poll-h', 'times'],
  ionicon: ['map', 'list', 'call', 'mail', 'camera'],
  material: ['home', 'store', 'unknown-name'],
};

export const IconsPage = () => (
  <Examples>
    {Object.entries(names).map(([type, icons]) => (
      <Example key={type} title={type}>
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: space.l }}>
          {icons.map((name) => (
            <View key={name} style={{ width: 72, alignItems: 'center', gap: space.xs }}>
              <Icon name={name} type={type} size={24} />
              <AppText style={{ fontSize: font.tiny, textAlign: 'center' }}>{name}</AppText>
            </View>
          ))}
        </View>
      </Example>
    ))}
  </Examples>
);
