export type { Answer } from './answer';
export { DeleteAll, type Failure, Insert, Update } from './definitionWrites';
export { GetdbId, onDatabaseInUse, Store } from './employeeFile';
export { markSent, query, replaceTable, seedMissing, upsert } from './rows';
export { CreateDb, createTableNow, UpGradeDB } from './schema';
export * from './statements';
