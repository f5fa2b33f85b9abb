/*
 * Turns the forms of the overview into actions on the running server. `control` registers a POST
 * address below `/demo/`, hands the form's fields to an action and sends the browser back to the
 * overview. Most actions call a function of a family or change the faults; `announce` also stores
 * a message and pushes it to the applications.
 */
import type { HttpBindings } from '@hono/node-server';
import type { Hono } from 'hono';
import { csrf } from 'hono/csrf';
import type { Field } from '../answer.ts';
import { dueReports } from '../data/menus.ts';
import { forgetPhones } from '../families/employee.ts';
import { requireSurvey } from '../families/forms.ts';
import { shipMaterials } from '../families/materials.ts';
import { addMessage } from '../families/messages.ts';
import type { Fault } from '../faults.ts';

type Announcement = Record<'kind' | 'title' | 'body', string>;

/** Adds a message to everybody's list and pushes it to the open applications. */
function announce({ state, world, push }: Field, { kind, title, body }: Announcement) {
  const notification = { title, body };
  if (kind === 'InApp') {
    const config = [
      { name: 'FeedBack', label: 'Ý kiến của bạn', noteLength: 5 },
      { name: 'SkipButton', label: 'Để sau', timer: 3 },
      { name: 'ReadButton', label: 'Tôi đã đọc', timer: 5 },
    ];
    const content = '<h3>Thông tin mới</h3><p>Mời bạn đọc và cho biết ý kiến.</p>';
    // Stored before the push, because the push has to carry the id that the new message got.
    const messengerId = String(addMessage(state, { title, body, typeReport: kind, content, config }));
    return push({ notification, data: { type: kind, messengerId } });
  }
  addMessage(state, { title, body });
  const asked = { shopId: String(world.stores[0]?.shopId), reportId: String(dueReports[0]) };
  push({ notification, data: kind === 'REQUEST' ? { type: kind, ...asked } : { type: kind } });
}

/** What the buttons of the overview do. */
export function addControls(app: Hono<{ Bindings: HttpBindings }>, field: Field) {
  const control = <Fields>(name: string, act: (fields: Fields) => void) =>
    app.post(`/demo/${name}`, async (context) => {
      act((await context.req.parseBody()) as Fields);
      // With 303 the browser loads the overview by GET, so reloading it does not send the form
      // again.
      return context.redirect('/', 303);
    });

  // Otherwise any page in the same browser could send these requests.
  app.use('/demo/*', csrf());
  // Hono runs handlers in the order they were added, so the controls have to come after the check
  // above.
  control<Announcement>('push', (fields) => announce(field, fields));
  control<{ title: string }>('survey', ({ title }) => void requireSurvey(field.state, title));
  control('forget', () => forgetPhones(field.state));
  control('ship', () => shipMaterials(field.state));
  // Without a count the fault lasts until "mend" is sent with exactly the same path, which is its
  // key.
  control<{ path: string; how: Fault }>('fail', ({ path, how }) => field.faults.fail(path, how));
  control<{ path: string }>('mend', ({ path }) => field.faults.fail(path, null));
}
