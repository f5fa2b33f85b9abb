import { useEffect, useEffectEvent, useState } from 'react';
import { today } from '@/core/format/dates';
import { jsonIn, recordIn } from '@/core/format/read';
import { alertError, alertNotify } from '@/core/overlay/dialogs';
import { formAnswers, GetCorvaneForm } from '@/core/request/forms';
import type { ApiReply } from '@/core/request/reply';
import { useAppState } from '@/core/state/store';
import type { PhotoInfo, WorkInfo } from '@/core/state/types';
import { WARNING_CONNECT_SERVER } from '@/editions/config';
import { addPhotos, deletePhotosOfReport } from '@/photos/ownPhotos';
import { usePhotos } from '@/photos/usePhotos';
import { uuid } from '@/platform/uuid';
import { removeDraft } from '@/storage/drafts/drafts';
import { useDraft } from '@/storage/drafts/useDraft';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosOf } from '@/storage/photos/photoReads';
import { formPhotoType, isWaiting, sendFormPhotos } from '@/storage/send/formPhotos';
import { naming } from '@/storage/send/namedPhotos';
import { finishReport, sendReport, type Way } from '@/storage/send/sendReport';
import { isUnderway } from '@/storage/send/underway';
import { forgetEntries, noteEntry } from '@/storage/visits/reportState';
import { type Step, withPhotos } from './answers';
import type { Photos } from './inputs';
import { type AdhocQuestion, answersOf, goTo, itemsOf, type OpenForm, openForm } from './path';

export interface FormParams {
  /** The questions as a JSON text. */
  formData: unknown;
  title?: string;
  /** The visit. */
  shopinfo?: Partial<WorkInfo>;
  publicKey?: string;
  /** The beginning of the addresses of sent photos. */
  webUrl?: string;
  /** The server has the answers. */
  isSubmitted?: boolean;
}

/** The form as the phone saves it, from the first answer until the server has everything. */
interface Kept extends OpenForm {
  /** Links the photos to the form. */
  guid: string;
  isSent?: boolean;
}

/**
 * The saved form. Each question is a member of its own, so that its answer is dropped when the server changes the
 * question.
 */
type Draft = Omit<Kept, 'questions'> &
  Record<`question ${number}`, AdhocQuestion> & {
    /** The form as it was last sent, until an answer comes. The server may have it. */
    went: Partial<Draft>;
  };

const areThere = 'Hệ thống đã có câu trả lời của khảo sát này';

const byId = (questions: readonly AdhocQuestion[]): Partial<Draft> =>
  Object.fromEntries(questions.map((question) => [`question ${question.questionId}`, question]));

const draftOf = ({ questions, ...form }: Kept) => ({ ...form, ...byId(questions) }) as Draft;

/** Reads a draft. Earlier builds saved the questions as a list. */
function readForm(json: unknown): Partial<Draft> | undefined {
  const kept = recordIn<Kept>(json);
  return kept?.questions ? draftOf(kept as Kept) : (kept as Partial<Draft> | undefined);
}

const wayOf = (publicKey: string, photos: readonly PhotoInfo[]): Way<Partial<ApiReply>> => ({
  endpoint: formAnswers,
  body: ({ shopId }, form) => ({
    shopId: shopId ?? 0,
    publicKey,
    formDate: today(),
    corvaneData: JSON.stringify(answersOf(withPhotos(photos)(form as Kept))),
  }),
  files: false,
});

/** The photos that the server has of a question. */
function servedPhotos(question: AdhocQuestion, webUrl: string): PhotoInfo[] {
  const paths = jsonIn(itemsOf(question)[0]?.anwserValue);
  return Array.isArray(paths) ? paths.map((path) => ({ photoPath: `${webUrl}${path}` }) as PhotoInfo) : [];
}

/** A form of the application. Its answers and photos are saved on the phone until the server has all of them. */
export function useAdhocForm({ formData, shopinfo = {}, publicKey = '', webUrl = '', isSubmitted }: FormParams) {
  const shop = useAppState((state) => state.shopinfo) ?? {};
  const reportId = useAppState((state) => state.kpiinfo.id);
  const name = `${shopinfo.shopId ?? 0}ADHOC ${publicKey}`;
  const visit = { ...shopinfo, reportId };
  const [opened] = useState(() => openForm(formData));
  const { value, now, isBegun, write, writing } = useDraft<Draft>(name, {
    known: byId(opened.questions),
    first: () =>
      ({ pages: opened.pages, current: opened.current, guid: uuid(), isSent: isSubmitted }) as Partial<Draft>,
    read: readForm,
  });
  const formIn = (draft: Draft): Kept => {
    const questions = opened.questions.map(({ questionId }) => draft[`question ${questionId}`] as AdhocQuestion);
    const { pages, guid, isSent } = draft;
    // The question that was in view may no longer exist.
    return { ...goTo({ ...opened, questions, pages }, draft.current), guid, isSent: isSubmitted || isSent };
  };
  /** A sent form while the user looks through it. It is not saved. */
  const [looked, setLooked] = useState<Kept>();
  const form = looked ?? (value && formIn(value));

  const take = (step: Step) => {
    const draft = now();
    const before = draft && formIn(draft);
    const next = before && step(before);
    if (next === before) return false;
    void write(draftOf({ ...before, ...next } as Kept));
    return true;
  };
  const change = (step: Step) => {
    if (!isUnderway(visit) && take(step)) void noteEntry(visit);
  };
  const walk = (step: Step) => {
    if (form?.isSent) setLooked({ ...form, ...step(form) });
    else take(step);
  };

  /**
   * Closes the form with the answers that were sent. Later entries are dropped, because the server does not have them.
   */
  const settle = async () => {
    await write({ ...now()?.went, went: undefined, isSent: true });
    await forgetEntries(visit);
    await finishReport(visit);
  };
  /** Closes a form whose answers the server has although its reply was lost. Only the photos still have to be sent. */
  const open = useEffectEvent(async () => {
    if (!isSubmitted || !value || value.isSent) return;
    await settle();
    if (!(await photosOf({ guid: value.guid, unsent: 'record' })).length) await removeDraft(name);
  });
  useEffect(() => {
    if (isBegun) void open();
  }, [isBegun]);

  const [photos, readPhotos] = usePhotos(photosOf, { guid: form?.guid });
  const follow = useEffectEvent((now = photos) => {
    if (now && form && !form.isSent) change(withPhotos(now));
  });
  // Photos may also be deleted elsewhere, or appear after a restart if the phone has ended the application for the
  // camera.
  useEffect(() => follow(photos), [photos]);

  const photosFor = (question: AdhocQuestion): Photos => {
    const photoType = formPhotoType(question.questionId);
    const own = photos?.filter((photo) => photo.photoType === photoType) ?? [];
    const photo = { photoType, photoDesc: question.questionName, guid: form?.guid };
    return {
      shown: own.length || !form?.isSent ? own : servedPhotos(question, webUrl),
      add: async (source) => {
        // The phone may end the application while the camera is open. The guid in the draft then leads to the photo.
        await write({});
        return addPhotos(source, newPhoto({ shop, day: today(), reportId, ...photo }));
      },
      remove: (one) => deletePhotosOfReport([one]),
    };
  };

  /** Sends the photos after the answers. If some fail, the user can send them again. */
  const sendPhotos = async (text: string) => {
    const left = await sendFormPhotos(await readPhotos());
    if (left) return alertError(`Đã gửi câu trả lời, còn ${left} hình chưa gửi được. Vui lòng gửi lại hình.`);
    await removeDraft(name);
    alertNotify(text);
  };
  const submit = async () => {
    const { went } = now() ?? {};
    if (went) {
      const forms = await GetCorvaneForm(shopinfo.shopId ?? 0);
      if (!forms) return alertError(WARNING_CONNECT_SERVER);
      if (forms.some(({ accessKey, inApp }) => accessKey === publicKey && inApp === 2)) {
        const { went: _, ...left } = now() ?? {};
        const isChanged = JSON.stringify(left) !== JSON.stringify({ ...left, ...went });
        await settle();
        return sendPhotos(isChanged ? `${areThere}. Phần sửa sau đó không được ghi nhận` : areThere);
      }
    }
    const leaving = now();
    if (!(await write({ went: leaving && draftOf(formIn(leaving)) }))) return;
    const named = await readPhotos();
    const send = () =>
      sendReport(wayOf(publicKey, named), visit, () => {
        const draft = now();
        return { data: draft && formIn(draft), photos: [], markSent: () => writing({ went: undefined, isSent: true }) };
      });
    const { isAccepted, isLost, text } = await naming(named, send);
    // Refused answers are not on the server, but those of an earlier try may be.
    if (!isAccepted && !isLost) await write({ went });
    if (isAccepted) await sendPhotos(text);
    else alertError(`Thất bại! ${text}`);
  };
  return { form, change, walk, photosFor, waiting: photos?.filter(isWaiting).length ?? 0, sendPhotos, submit };
}
