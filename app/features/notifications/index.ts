export * from './actions';
export { NotificationHeaderIcon } from './bell/NotificationHeaderIcon';
export { fcmService, type PushMessage } from './fcmService';
export { actionCableInit, checkActionCableStatus, closeActionCable } from './realtime/channel';
