/** HTTP statuses that callers compare a result with. */
export const response = { success: 200 } as const;
