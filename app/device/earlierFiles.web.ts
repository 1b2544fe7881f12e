export const filesToKeep = new Set<string>();

/** A page's files go with it. */
export const deleteEarlierFiles = () => {};
