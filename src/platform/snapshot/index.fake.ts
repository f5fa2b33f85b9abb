import type { ViewInstance } from 'react-native';
import type { SnapshotOptions } from './types';

export const snapshot = async (_view: ViewInstance, _options: SnapshotOptions) => 'file:///snapshot.jpg';
