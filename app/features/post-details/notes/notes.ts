/** The `reason` of a note. */
export const noteTypes = { approved: 'approved', changed: 'changed', declined: 'declined' } as const;

/** The change to make to a loaded list of notes once a request has succeeded. */
export const noteActions = { edit: 'EDIT', add: 'ADD', delete: 'DELETE' } as const;
