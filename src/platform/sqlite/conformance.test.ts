import { sqliteCases } from './conformance';

test.each(Object.entries(sqliteCases))('%s', (_, run) => run());
