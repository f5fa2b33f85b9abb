export type { Answer } from './answer';
export * from './conditions';
export { DeleteAll, type Failure, Insert, Update } from './definitionWrites';
export { GetdbId, onDatabaseInUse, Store } from './employeeFile';
export * from './rows';
export * from './schema';
export * from './statements';
