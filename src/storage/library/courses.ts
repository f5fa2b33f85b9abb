import { listIn } from '@/core/format/read';
import { ask, get, rowsOf } from '@/core/request/ask';
import { URL_DOWNLOAD_MENULIST } from '@/editions/config';

type Text = string | null;

/** A training course. */
export interface TrainingItem {
  title: Text;
  descriptionName?: Text;
  /** Whom it is for. */
  positionName: Text;
  /**
   * The pages of the course, of its results and of its evaluation. Addresses on the main domain get the user's identity
   * appended.
   */
  linkTraining: Text;
  linkResult: Text;
  linkEvaluate: Text;
  trainerCode: Text;
  /** 0: the course belongs to no store. */
  shopId: number | null;
}

/** A web form, chiefly of field coaching. */
export interface WorkMenuItem {
  /** 0: it opens nothing. */
  Id?: number | null;
  accessKey: Text;
  title: Text;
  subTitle?: Text;
}

const courses = get('training/getlist');
const forms = get(URL_DOWNLOAD_MENULIST);

export const getListTraining = () => ask(courses, {}, rowsOf<TrainingItem>);

export const getWorkMenu = () => ask(forms, {}, (reply) => listIn<WorkMenuItem>(reply));
