// What earlier screens loaded before a store was created.
import { type OnData, read } from './storeRequests';

export const GetDataCreateStore = (onData: OnData<unknown>) => read('datacreate', onData);
