export { InAppMess } from './InAppMess';
export { Notification } from './Notification';
