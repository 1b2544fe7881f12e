let counter = 0;

/** For what the service doesn't know yet. Unique only while the app runs. */
export const nextClientId = (kind: 'post' | 'upload') => `${kind}_${++counter}`;
