export const setStatusBar = jest.fn();
