export * from './master';
export * from './result';
export type { Row, TableDefinition, TableField } from './table';
