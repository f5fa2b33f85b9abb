export { AdhocNow } from './AdhocNow';
