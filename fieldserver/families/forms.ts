import { adhocForm } from '../data/adhocForm.ts';
import { auditItems } from '../data/auditItems.ts';
import { reportAt } from '../data/menus.ts';
import { questionItems } from '../data/questionnaire.ts';
import { found, get, listIn, paths, post, reply } from '../request.ts';
import type { State } from '../state.ts';
import { finishTask } from '../tasks.ts';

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

/** Saves an employee's answers from the public web form. */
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

/** The answers to the ad-hoc form, by store. */
const adhocAnswers = (state: State) => state.records<object[]>('adhocAnswer');

/** Returns the forms of a store: all surveys, and the ad-hoc form, which the application shows itself. */
const formList = get('download/formlist', ({ header, base, state }) => {
  const rows = surveys(state).all();
  const { questions, ...form } = adhocForm;
  const answered = adhocAnswers(state).get(header('ShopId'));
  return found([
    ...rows.map((survey) => ({ ...formRow(survey, base), webUrl: base, accessKey: survey.guid, inApp: 0 })),
    { ...form, webUrl: base, inApp: answered ? 2 : 1, formData: JSON.stringify(answered ?? questions) },
  ]);
});

interface SentQuestionnaire {
  shopId: number;
  workDate: string;
  details: { ItemId: number; FieldText: string | number }[];
}
const modelItem = questionItems.find(({ name }) => name === 'Model');
const questionnaires = (state: State) => state.records<SentQuestionnaire>('questionnaire');

const sentQuestionnaire = post<{ ShopId: number; WorkDate: string }>(
  paths.URL_POST_SURVEY_UPLOAD,
  'once',
  ({ body, state }) => {
    const details = listIn<SentQuestionnaire['details'][number]>(body, 'Details');
    questionnaires(state).add(() => ({ shopId: body.ShopId, workDate: body.WorkDate, details }));
    finishTask(state, body.ShopId, reportAt('surveyctss'), Number(body.WorkDate.replaceAll('-', '')));
    return reply(200, 'Đã gửi khảo sát');
  },
);

/** Returns an answer as a person reads it: what was typed, the chosen option, or the name of a ticked answer. */
function readable({ ItemId, FieldText }: SentQuestionnaire['details'][number]) {
  const { name, fieldSetting, fieldValue } = questionItems.find(({ id }) => id === ItemId) ?? {};
  if (fieldSetting === 'T' || fieldSetting === 'N') return String(FieldText);
  const options: { id: number; name: string }[] = JSON.parse(fieldValue ?? '[]');
  return options.find(({ id }) => id === Number(FieldText))?.name ?? name;
}

/** Returns the questionnaires of a store and day with the given answers. */
const questionnairesOf = get(paths.URL_GET_CTSS_HISTORY, ({ header, state }) =>
  questionnaires(state)
    .all()
    .filter(
      ({ shopId, workDate }) =>
        shopId === Number(header('shopid')) && workDate.replaceAll('-', '') === header('auditdate'),
    )
    .map(({ workDate, details }) => {
      const given = details.filter(({ FieldText }) => FieldText !== 'NULL');
      const { groupName, groupId } = questionItems.find(({ id }) => id === details[0]?.ItemId) ?? {};
      const model = given.find(({ ItemId }) => ItemId === modelItem?.id);
      const detail = given.filter((answer) => answer !== model).map(readable);
      return { groupName, groupId, model: model?.FieldText ?? '', createDate: workDate, detail: detail.join(', ') };
    }),
);

const answeredForm = post<{ shopId: number }>('upload/corvaneform', 'once', ({ body, state }) => {
  adhocAnswers(state).put(body.shopId, listIn(body, 'corvaneData'));
  finishTask(state, body.shopId, reportAt('adhoc'));
  return reply(200, 'Đã gửi khảo sát');
});

export const formRequests = [
  get('download/audititem', () => found(auditItems)),
  get(paths.URL_GET_REQUEST_ITEMS, () => ({ resquestItem: questionItems })),
  sentQuestionnaire,
  questionnairesOf,
  formNow,
  formCompleted,
  formList,
  answeredForm,
];
