/** The first "HH:mm" in a text, as written: the profile's times of day come inside whole time stamps. */
export const getTimeOnly = (text: string | null | undefined) => text?.match(/\d\d:\d\d/)?.[0] ?? null;
