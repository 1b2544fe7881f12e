export const whenInFront = async () => {};
