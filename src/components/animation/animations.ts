// The product's own animations, by the names that the screens use.
import done from './files/done.json';
import lock from './files/lock.json';
import mail from './files/mail.json';
import page from './files/page.json';
import pageError from './files/pageError.json';
import pulse from './files/pulse.json';
import reload from './files/reload.json';
import survey from './files/survey.json';
import update from './files/update.json';

/** A tick that stays once it has been drawn. */
export const doneAnimation: object = done;
export const lockAnimation: object = lock;
export const mailAnimation: object = mail;
/** Shown while a web page loads. */
export const pageLoadingAnimation: object = page;
export const pageErrorAnimation: object = pageError;
/** A pulse, shown behind a button or an icon. */
export const storeListAnimation: object = pulse;
/** The reload icon. */
export const iconAnimation: object = reload;
export const surveyAnimation: object = survey;
export const updateAnimation: object = update;
