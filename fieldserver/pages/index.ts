import type { HttpBindings } from '@hono/node-server';
import type { Hono } from 'hono';
import type { Field } from '../answer.ts';

export function addPages(app: Hono<{ Bindings: HttpBindings }>, field: Field) {
  app.get('/uploaded/*', (context) => {
    const bytes = field.state.file(decodeURIComponent(context.req.path).slice(1));
    return bytes ? context.body(Buffer.from(bytes)) : context.notFound();
  });
}
