export * from './actions';
export { NotificationHeaderIcon } from './bell/NotificationHeaderIcon';
export { useFilterButton } from './bell/useFilterButton';
export { fcmService, type PushMessage } from './fcmService';
export { settlePushToken } from './pushToken';
export { actionCableInit, checkActionCableStatus, closeActionCable } from './realtime/channel';
