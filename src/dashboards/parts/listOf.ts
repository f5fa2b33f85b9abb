import { listIn } from '@/core/format/read';

/** The rows in a JSON text: without a text an empty list, and nothing when it cannot be read. */
export const listOf = <Row>(text: unknown) => (text ? listIn<Row>(text) : []);
