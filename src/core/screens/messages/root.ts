export { InAppMess } from './InAppMess';
export { MessageForm, type MessageFormHandle } from './MessageForm';
export { Notification } from './Notification';
