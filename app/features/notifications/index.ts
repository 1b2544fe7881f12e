export * from './actions';
export { NotificationHeaderIcon } from './components/NotificationHeaderIcon';
export { fcmService, type PushMessage } from './fcmService';
export { actionCableInit, checkActionCableStatus, closeActionCable } from './realtime/channel';
