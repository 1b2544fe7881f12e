export const onReturn = () => () => {};
