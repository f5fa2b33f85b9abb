import { useEffect, useEffectEvent } from 'react';
import { today } from '@/core/format/dates';
import { jsonIn, recordIn } from '@/core/format/read';
import { alertError, alertNotify } from '@/core/overlay/dialogs';
import { formAnswers } from '@/core/request/forms';
import { type ApiReply, textOf } from '@/core/request/reply';
import { useAppState } from '@/core/state/store';
import type { PhotoInfo, WorkInfo } from '@/core/state/types';
import { addPhotos, removePhotos } from '@/photos/ownPhotos';
import { usePhotos } from '@/photos/usePhotos';
import { uuid } from '@/platform/uuid';
import { readDraft, removeDraft, writeDraft } from '@/storage/drafts/drafts';
import { useDraftReport } from '@/storage/drafts/useDraftReport';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosOf } from '@/storage/photos/photoReads';
import { formPhotoType, isWaiting, sendFormPhotos } from '@/storage/send/formPhotos';
import { finishReport, type ReportVisit, type Way } from '@/storage/send/sendReport';
import { type Step, withPhotos } from './answers';
import type { Photos } from './inputs';
import { type AdhocQuestion, answersOf, itemsOf, type OpenForm, openForm } from './path';

export interface FormParams {
  /** The questions as a JSON text. */
  formData: unknown;
  title?: string;
  /** The visit. */
  shopinfo?: Partial<WorkInfo>;
  publicKey?: string;
  /** Where the photos of a sent form lie. */
  webUrl?: string;
  /** The server has the answers. */
  isSubmitted?: boolean;
}

/** The form as the phone keeps it, from its first answer until the server has all of it. */
interface Kept extends OpenForm {
  /** Of its photos. */
  guid: string;
  isSent?: boolean;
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

/** The server has the answers of a draft, though its reply was lost: only the photos still have to follow. */
async function settled(form: Kept, name: string, visit: ReportVisit): Promise<Kept> {
  const guid = recordIn<Kept>(await readDraft(name))?.guid;
  if (!guid) return form;
  const sent = { ...form, guid };
  const waiting = await photosOf({ guid, unsent: 'record' });
  await (waiting.length ? writeDraft(name, sent) : removeDraft(name));
  await finishReport(visit);
  return sent;
}

/** A form of the application: its answers and its photos, kept until the server has all of them. */
export function useAdhocForm({ formData, shopinfo = {}, publicKey = '', webUrl = '', isSubmitted }: FormParams) {
  const shop = useAppState((state) => state.shopinfo) ?? {};
  const reportId = useAppState((state) => state.kpiinfo.id);
  const name = `${shopinfo.shopId ?? 0}ADHOC ${publicKey}`;
  const visit = { ...shopinfo, reportId };
  const { content, edit, look, send } = useDraftReport<Kept>({
    visit,
    name,
    read: (json) => {
      const kept = recordIn<Kept>(json);
      return kept?.questions && (kept.isSent || !isSubmitted) ? (kept as Kept) : undefined;
    },
    first: async () => {
      const form = { ...openForm(formData), guid: uuid(), isSent: isSubmitted };
      return isSubmitted ? settled(form, name, visit) : form;
    },
    sent: (kept) => ({ ...kept, isSent: true }),
  });
  const taking = (step: Step) => (now: Kept) => {
    const next = step(now);
    return next === now ? now : { ...now, ...next };
  };
  const change = (step: Step) => edit(taking(step));
  const walk = (step: Step) => void look(taking(step));

  const [photos, readPhotos] = usePhotos(photosOf, { guid: content?.guid });
  const follow = useEffectEvent((now = photos) => {
    if (now && content && !content.isSent) change(withPhotos(now));
  });
  // They may also be deleted elsewhere, or arrive after the phone has ended the application for its camera.
  useEffect(() => follow(photos), [photos]);

  const photosFor = (question: AdhocQuestion): Photos => {
    const photoType = formPhotoType(question.questionId);
    const own = photos?.filter((photo) => photo.photoType === photoType) ?? [];
    const photo = { photoType, photoDesc: question.questionName, guid: content?.guid };
    return {
      shown: own.length || !content?.isSent ? own : servedPhotos(question, webUrl),
      add: (source) => addPhotos(source, newPhoto({ shop, day: today(), reportId, ...photo })),
      remove: (one) => removePhotos([one]),
    };
  };

  /** Photos follow their answers; those that fail wait here for another try. */
  const sendPhotos = async (text: string) => {
    const left = await sendFormPhotos(await readPhotos());
    if (left) return alertError(`Đã gửi câu trả lời, còn ${left} hình chưa gửi được. Vui lòng gửi lại hình.`);
    await removeDraft(name);
    alertNotify(text);
  };
  const submit = async () => {
    const { accepted, reply } = await send(wayOf(publicKey, await readPhotos()), []);
    if (accepted) await sendPhotos(textOf(reply));
    else alertError(`Thất bại! ${textOf(reply)}`);
  };
  return { form: content, change, walk, photosFor, waiting: photos?.filter(isWaiting).length ?? 0, sendPhotos, submit };
}
