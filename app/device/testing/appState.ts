export const whenInFront = async () => {};

export const onReturn = () => () => {};
