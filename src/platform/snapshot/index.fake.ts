import type { View } from 'react-native';
import type { SnapshotOptions } from './types';

export const snapshot = async (_view: View, _options: SnapshotOptions) => 'file:///snapshot.jpg';
