import { listIn } from '@/core/format/read';

/** Reads rows from a JSON text. Without a text, the list is empty. Undefined if the text cannot be read. */
export const listOf = <Row>(text: unknown) => (text ? listIn<Row>(text) : []);
