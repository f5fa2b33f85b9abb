import { auditItems } from '../data/auditItems.ts';
import { found, get, listIn, post, reply } from '../request.ts';
import type { State } from '../state.ts';

interface Survey {
  id: number;
  title: string;
  guid: string;
}

/** The surveys that everybody has to answer now. */
const surveys = (state: State) => state.records<Survey>('survey');
const answers = (state: State) => state.records<object>('surveyAnswer');

export const requireSurvey = (state: State, title: string) =>
  surveys(state).add((id) => ({ id, title, guid: crypto.randomUUID() }));

export const surveyOf = (state: State, guid: string) =>
  surveys(state)
    .all()
    .find((one) => one.guid === guid);

/** The public web form calls it when an employee sends the answers. */
export const answerSurvey = (state: State, id: number, employeeId: number, answer: object) =>
  answers(state).put(`${id}/${employeeId}`, answer);

const formRow = ({ id, title, guid }: Survey, base: string) => ({
  id,
  title,
  subTitle: 'Chỉ mất khoảng một phút',
  guid: `Khảo sát số ${id}`,
  publicUrl: `${base}public/form?key=${guid}`,
});

const formNow = get('download/formnow', ({ employee, base, state }) => {
  const due = surveys(state)
    .all()
    .filter(({ id }) => !answers(state).get(`${id}/${employee.employeeId}`));
  return found(due.map((survey) => formRow(survey, base)));
});

const formCompleted = get('download/formcompleted', ({ header, employee, state }) => {
  const answer = answers(state).get(`${header('formId')}/${employee.employeeId}`);
  return found(answer ? [answer] : []);
});

/** All surveys, as the forms of a store. */
const formList = get('download/formlist', ({ base, state }) => {
  const rows = surveys(state).all();
  return found(rows.map((survey) => ({ ...formRow(survey, base), webUrl: base, accessKey: survey.guid, inApp: 0 })));
});

const answeredForm = post<object>('upload/corvaneform', 'once', ({ body }) => {
  listIn(body, 'corvaneData');
  return reply(200, 'Đã gửi khảo sát');
});

export const formRequests = [
  get('download/audititem', () => found(auditItems)),
  formNow,
  formCompleted,
  formList,
  answeredForm,
];
