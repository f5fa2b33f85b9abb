/*
 * Registers the web pages on the Hono application: the overview and its controls, the pages that
 * the application opens, and the pictures. Pages about the user take their data from the request's
 * own address through `identityIn`. Pictures below `/uploaded/demo/` are drawn from their names,
 * and other files below `/uploaded/` are read from the state, where the uploads put them. The
 * order of the picture routes matters, since the first one that fits answers.
 */
import type { HttpBindings } from '@hono/node-server';
import type { Hono } from 'hono';
import type { Field } from '../answer.ts';
import { letterPicture, portraitPicture, storePicture } from '../data/pictures.ts';
import { answerSurvey, surveyOf } from '../families/forms.ts';
import { addControls } from './controls.ts';
import { identityIn, identityPage, surveyForm, thanks } from './forms.ts';
import { legend } from './legend.ts';
import { livePart, overview } from './overview.ts';
import { trainingVideo } from './video.ts';

type App = Hono<{ Bindings: HttpBindings }>;

/** The web pages: the overview with its controls, what the application opens in its browser, and pictures. */
export function addPages(app: App, field: Field) {
  app.get('/', (context) => context.html(overview(field)));
  app.get('/demo/live', (context) => context.html(livePart(field)));
  addControls(app, field);
  addForms(app, field);
  addPictures(app, field);
}

function addForms(app: App, { state }: Field) {
  app.get('/public/form', (context) => {
    const survey = surveyOf(state, context.req.query('key') ?? '');
    return survey ? context.html(surveyForm(survey.title)) : context.notFound();
  });
  app.post('/public/form', async (context) => {
    const survey = surveyOf(state, context.req.query('key') ?? '');
    // The form has no `action`, so the browser posts to the address of the page with its query,
    // and both the key and the user's record arrive again. A record that can't be read gives no
    // `EmployeeId`, and the answer is 404.
    const { EmployeeId } = identityIn(context.req.url);
    if (!survey || !EmployeeId) return context.notFound();
    answerSurvey(state, survey.id, Number(EmployeeId), await context.req.parseBody());
    return context.html(thanks);
  });
  app.get('/web/page', (context) => context.html(identityPage('Trang của bạn', context.req.url)));
  app.get('/web/training', (context) => context.html(identityPage('Đào tạo', context.req.url)));
  app.get('/guid/timesheetguid.html', (context) => context.html(legend));
  app.get('/public/coaching', (context) => context.html(identityPage('Huấn luyện tại cửa hàng', context.req.url)));
}

/** Only what begins like a picture is shown as one. */
function pictureType(bytes: Uint8Array) {
  // Latin-1 turns each byte into one character, so bytes such as 0x89 and 0xFF can be compared.
  // UTF-8 would replace them.
  const beginning = Buffer.from(bytes.subarray(0, 4)).toString('latin1');
  if (beginning.startsWith('\xff\xd8')) return 'image/jpeg';
  return beginning === '\x89PNG' ? 'image/png' : 'application/octet-stream';
}

const pictures: Record<string, typeof storePicture> = { letter: letterPicture, portrait: portraitPicture };

function addPictures(app: App, { state }: Field) {
  // Has to come before `:name`, which would fit this address too and answer with a picture.
  app.get('/uploaded/demo/training.mp4', trainingVideo);
  app.get('/uploaded/demo/:name', (context) => {
    const name = context.req.param('name');
    const [, kind = ''] = /^([a-z]+)/.exec(name) ?? [];
    const picture = pictures[kind] ?? storePicture;
    // "store-3.png" has no entry in `pictures`, so `storePicture` draws number 3. A name without
    // digits gets number 0.
    return context.body(picture(Number(/\d+/.exec(name)?.[0] ?? 0)), 200, { 'Content-Type': 'image/png' });
  });
  app.get('/uploaded/*', (context) => {
    const bytes = state.file(decodeURIComponent(context.req.path.slice(1)));
    if (!bytes) return context.notFound();
    const headers = { 'Content-Type': pictureType(bytes), 'X-Content-Type-Options': 'nosniff' };
    return context.body(Buffer.from(bytes), 200, headers);
  });
}
